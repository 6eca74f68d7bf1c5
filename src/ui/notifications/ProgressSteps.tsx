import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import type { NotifiedStep } from '../../stores/NotificationStore';
import { Icon } from '../Icon';
import { Spacer } from '../Spacer';
import { Spacing } from '../Spacing';
import { Text } from '../Text';
import { useTheme } from '../theme/useTheme';

interface Props {
  steps: readonly NotifiedStep[];
}

/** The steps of a rank or an achievement, with a mark on those that are done. */
export const ProgressSteps = observer(({ steps }: Props) => (
  <View>
    {steps.map((step, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a list may hold one step twice, and its order never changes.
      <Fragment key={`${step.id}${index}`}>
        {index > 0 && <Spacer spacing={Spacing.S16} showLine />}
        <Step step={step} />
      </Fragment>
    ))}
  </View>
));

const Step = observer(({ step }: { step: NotifiedStep }) => {
  const { environmentService, progressionStore } = useDependencies();
  const { colors, stroke, text } = useTheme();
  const progress = step.getCurrentProgress?.(progressionStore) ?? '';
  return (
    <View style={styles.step}>
      <Text
        style={{
          fontSize: environmentService.getAdjustedFontSize(14),
          lineHeight: environmentService.getAdjustedFontSize(20),
          color: step.completed ? text.primary : text.tertiary,
        }}
      >
        {`${Translations.applicationByName(step.description)} ${progress}`}
      </Text>
      {/* Whoever can't see its colour is told. Read before the words, it would sound like the end of the last step. */}
      <View
        {...(step.completed && { accessible: true, role: 'img', 'aria-label': Translations.application('completed') })}
      >
        <Icon
          name="done"
          size={environmentService.getAdjustedIconSize(26)}
          color={step.completed ? colors.orange : stroke.light}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  step: { flexDirection: 'row-reverse', justifyContent: 'flex-end', alignItems: 'center', gap: 10 },
});
