import { View } from 'react-native';
import { useTheme } from './theme/useTheme';

interface Props {
  /** As that of a font, scaled for tablets. */
  size: number;
}

/** Stands between the facts of one line. */
export const VerticalBar = ({ size }: Props) => (
  <View
    style={{ width: 1.5, height: size, marginHorizontal: size / 2, backgroundColor: useTheme().stroke.light }}
  />
);
