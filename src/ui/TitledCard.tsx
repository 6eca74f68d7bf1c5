import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../dependencies/useDependencies';
import { Card } from './Card';
import { Icon } from './Icon';
import { Label } from './Label';
import { Spacer } from './Spacer';
import { Spacing } from './Spacing';
import { useTheme } from './theme/useTheme';

interface Props {
  labelTitle: string;
  /** Says what a press opens. */
  labelAction?: string;
  onPress?: () => void;
  /** Marks the card as one of a timeline. */
  ofTimeline?: boolean;
  children?: ReactNode;
}

/** A card with its title at the top left and, at the top right, where it leads. */
export const TitledCard = ({ labelTitle, labelAction, onPress, ofTimeline = false, children }: Props) => {
  const { environmentService } = useDependencies();
  const { text } = useTheme();
  return (
    <Card hasWords onPress={onPress} style={styles.card}>
      <View style={styles.titles}>
        <View style={styles.title}>
          {ofTimeline && (
            <Icon
              name="radio-button-checked"
              size={environmentService.getAdjustedIconSize(11)}
              color={text.secondary}
              style={styles.dot}
            />
          )}
          <Label white>{labelTitle.toUpperCase()}</Label>
        </View>
        {labelAction && <Label>{`${labelAction.toUpperCase()}${onPress ? ' ➞' : ''}`}</Label>}
      </View>
      <Spacer spacing={Spacing.S20} />
      {children}
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { flexDirection: 'column', padding: 15 },
  titles: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  title: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  dot: { marginLeft: -5, marginRight: 6 },
});
