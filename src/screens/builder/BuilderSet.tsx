import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import type { WorkoutSet } from '../../model/WorkoutSet';
import { Translations } from '../../services/Translations';
import { ButtonFilled } from '../../ui/ButtonFilled';
import { Headline } from '../../ui/Headline';
import { Icon } from '../../ui/Icon';
import { Touchable } from '../../ui/Touchable';
import { useTheme } from '../../ui/theme/useTheme';
import { ExerciseCards } from '../exercise/ExerciseCards';
import { getRounds } from '../exercise/getRounds';
import { DashedBox } from './DashedBox';

interface Props {
  index: number;
  set: WorkoutSet;
}

/** A set of the workout that the user builds. */
export const BuilderSet = observer(({ index, set }: Props) => {
  const { builderStore } = useDependencies();
  return (
    <View style={styles.set}>
      <SetHeader index={index} set={set} />
      <DashedBox style={styles.box}>
        {set.exercises.length > 0 && (
          <ExerciseCards set={set} onPress={exercise => builderStore.openExercise(exercise, set)} />
        )}
        <ButtonFilled
          label={Translations.application('add_exercise')}
          icon="add"
          onPress={() => builderStore.openSearch(set)}
        />
      </DashedBox>
    </View>
  );
});

const SetHeader = observer(({ index, set }: Props) => {
  const { builderStore, environmentService } = useDependencies();
  const { colors, stroke } = useTheme();
  const name = `Set ${index + 1} - ${Translations.application(set.label)}`;
  return (
    <View style={styles.header}>
      <Headline small style={styles.name}>
        {name}
      </Headline>
      <Headline small style={{ color: colors.brand }}>
        {getRounds(set)}
      </Headline>
      {set.cleanSet && (
        <Touchable
          label={`${Translations.application('edit')}: ${name}`}
          onPress={() => builderStore.openSet(set)}
          hitSlop={12}
        >
          <Icon name="tune" size={environmentService.getAdjustedIconSize(24)} color={stroke.strong} />
        </Touchable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  set: { gap: 8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flexGrow: 1 },
  box: { justifyContent: 'center', gap: 16 },
});
