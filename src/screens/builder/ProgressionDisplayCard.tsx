import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import type { Progression } from '../../model/Progression';
import { capitalize } from '../../services/capitalize';
import { Translations } from '../../services/Translations';
import { SpaceBetween } from '../../ui/SpaceBetween';
import { Text } from '../../ui/Text';
import { useTheme } from '../../ui/theme/useTheme';
import { ChoiceCard } from './ChoiceCard';

/** A progression of the search. The only exercise of one can be added at once, several are unfolded. */
export const ProgressionDisplayCard = observer(({ progression }: { progression: Progression }) => {
  const { builderStore, environmentService } = useDependencies();
  const { text } = useTheme();
  const { exercises, exerciseCount, name } = progression;
  const [easiest] = exercises;
  if (!easiest) return null;

  const { progressionSelected, toggleProgression } = builderStore.exerciseSearch;
  const isUnfolded = progressionSelected === progression;
  const variations = capitalize(Translations.application(exerciseCount === 1 ? 'progression' : 'progressions'));
  const action =
    exerciseCount === 1
      ? ({
          label: `${Translations.application('add_exercise')}: ${name}`,
          icon: 'add-circle-outline',
          onPress: () => builderStore.openNewExercise(easiest),
        } as const)
      : ({
          label: `${variations}: ${name}`,
          icon: isUnfolded ? 'arrow-circle-up' : 'arrow-circle-down',
          'aria-expanded': isUnfolded,
          onPress: () => toggleProgression(progression),
        } as const);
  return (
    <ChoiceCard exercise={easiest} action={action}>
      <SpaceBetween>
        <Text numberOfLines={2} style={[styles.name, { fontSize: environmentService.getAdjustedFontSize(20) }]}>
          {name}
        </Text>
        <Text style={{ fontSize: environmentService.getAdjustedFontSize(13), color: text.secondary }}>
          {`${exerciseCount} ${variations}`}
        </Text>
      </SpaceBetween>
    </ChoiceCard>
  );
});

const styles = StyleSheet.create({
  name: { fontWeight: 'bold' },
});
