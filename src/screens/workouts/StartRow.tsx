import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { type Workout, WorkoutType } from '../../model/Workout';
import { Translations } from '../../services/Translations';
import { ButtonFilled } from '../../ui/ButtonFilled';

/** Starts the workout's session, or goes on with the one that the user left. */
export const StartRow = observer(({ workout }: { workout: Workout }) => {
  const { canStart, canResume, startSession, resumeSession } = useDependencies().trainingSessionStore;
  if (canResume) {
    return (
      <View style={styles.row}>
        <ButtonFilled
          label={Translations.application('continue_workout')}
          onPress={resumeSession}
          style={styles.wide}
        />
        <ButtonFilled accessibleName={Translations.application('start_over')} icon="refresh" onPress={startSession} />
      </View>
    );
  }
  return (
    <ButtonFilled
      label={Translations.application(workout.type === WorkoutType.KATA ? 'start_kata' : 'start_workout')}
      disabled={!canStart}
      width="100%"
      onPress={startSession}
    />
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  wide: { flex: 1 },
});
