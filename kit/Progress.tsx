import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../src/dependencies/useDependencies';
import type { NotifiedAchievement, ProgressUpdate } from '../src/stores/NotificationStore';
import { ButtonOutlined } from '../src/ui/ButtonOutlined';
import { ProgressBar } from '../src/ui/notifications/ProgressBar';
import { ProgressSteps } from '../src/ui/notifications/ProgressSteps';
import { Spacer } from '../src/ui/Spacer';
import { Spacing } from '../src/ui/Spacing';
import { Exhibit } from './Exhibit';

const progress: ProgressUpdate = {
  previousLevel: 3,
  previousRelativeXpPercentage: 80,
  nextLevel: 5,
  nextRelativeXpPercentage: 20,
  netXpGain: 430,
  progressionSources: [
    { label: 'Workout completed', xpReward: 250 },
    { label: '45 minutes exercised', xpReward: 180 },
  ],
};
const achievement: NotifiedAchievement = {
  id: 'practice',
  title: 'practice_makes_perfect_title',
  totalSteps: 3,
  completedSteps: 1,
  steps: [
    { id: '1', description: 'practice_makes_perfect_step_1', completed: true },
    { id: '2', description: 'practice_makes_perfect_step_2', completed: false, getCurrentProgress: () => '(12/50)' },
    { id: '3', description: 'practice_makes_perfect_step_3', completed: false, getCurrentProgress: () => '(12/100)' },
  ],
};

export const Progress = () => {
  const { notificationStore } = useDependencies();
  const cards = {
    Error: () => notificationStore.pushErrorNotification(new Error('The settings could not be saved. Try again.')),
    Progress: () => notificationStore.pushProgressNotification('workout', progress),
    Achievement: () => notificationStore.pushAchievementNotification(achievement, progress),
    Rank: notificationStore.pushMasteryNotification,
    Thanks: notificationStore.pushThanksNotification,
  };
  return (
    <Exhibit title="Progress and notifications">
      <ProgressBar progress={65} height={8} rounded bezier />
      <Spacer spacing={Spacing.S16} />
      <ProgressSteps steps={achievement.steps} />
      <Spacer spacing={Spacing.S16} />
      <View style={styles.row}>
        {Object.entries(cards).map(([label, push]) => (
          <ButtonOutlined key={label} label={label} onPress={() => push()} />
        ))}
      </View>
    </Exhibit>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
});
