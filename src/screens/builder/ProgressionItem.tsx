import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import type { Progression } from '../../model/Progression';
import { Reanimated } from '../../ui/Reanimated';
import { ExerciseChoice } from './ExerciseChoice';
import { ProgressionDisplayCard } from './ProgressionDisplayCard';

/** A progression of the search, with its exercises below it once it is unfolded. */
export const ProgressionItem = observer(({ progression }: { progression: Progression }) => {
  const { exerciseSearch } = useDependencies().builderStore;
  return (
    <>
      <ProgressionDisplayCard progression={progression} />
      {exerciseSearch.progressionSelected === progression && (
        <Reanimated type="from-top" magnitude={10} duration={200} active style={styles.exercises}>
          {progression.exercises.map(exercise => (
            <ExerciseChoice key={exercise.id} exercise={exercise} />
          ))}
        </Reanimated>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  exercises: { alignSelf: 'flex-end', width: '95%', marginTop: 8, gap: 8 },
});
