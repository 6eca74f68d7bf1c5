import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '../../ui/Label';

/** Something to set, below its name. */
export const Field = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.field}>
    <Label>{label.toUpperCase()}</Label>
    {children}
  </View>
);

const styles = StyleSheet.create({
  field: { gap: 10 },
});
