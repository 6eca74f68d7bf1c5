import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export type IconName = ComponentProps<typeof MaterialIcons>['name'];

interface Props {
  name: IconName;
  size: number;
  color: string;
  style?: StyleProp<TextStyle>;
}

/** A glyph of the Material icons. It says nothing to a screen reader: what it stands on carries the name. */
export const Icon = (props: Props) => <MaterialIcons {...props} aria-hidden selectable={false} />;
