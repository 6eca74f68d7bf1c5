import type { StyleProp, TextStyle } from 'react-native';
import { Text } from './Text';

interface Props {
  seconds: number;
  style?: StyleProp<TextStyle>;
}

/** 1:05, or 1:02:05 from an hour on. */
export const Time = ({ seconds, style }: Props) => {
  const whole = Math.floor(seconds);
  const hours = Math.floor(whole / 3600);
  const minutes = Math.floor((whole % 3600) / 60);
  const parts = hours > 0 ? [hours, twoDigits(minutes)] : [minutes];
  return <Text style={style}>{[...parts, twoDigits(whole % 60)].join(':')}</Text>;
};

const twoDigits = (value: number) => String(value).padStart(2, '0');
