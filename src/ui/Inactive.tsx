import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  when: boolean;
  children: ReactNode;
}

/** Greys out content that has no use at the moment and keeps fingers, keys and screen readers off it. */
export const Inactive = ({ when, children }: Props) => (
  <View
    ref={view => {
      // Browsers let the keyboard into everything else.
      if (view) (view as { inert?: boolean }).inert = when;
    }}
    pointerEvents={when ? 'none' : 'auto'}
    aria-hidden={when}
    style={when && styles.inactive}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({
  inactive: { opacity: 0.4 },
});
