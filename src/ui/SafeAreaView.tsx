import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Keeps its content out of the notch, the rounded corners and the system's bars. */
export const SafeAreaView = ({ style, children }: Props) => {
  const { top, bottom, left, right } = useSafeAreaInsets();
  return (
    <View style={[{ flex: 1, paddingTop: top, paddingBottom: bottom, paddingLeft: left, paddingRight: right }, style]}>
      {children}
    </View>
  );
};
