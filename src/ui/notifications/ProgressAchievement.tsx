import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import type { NotifiedAchievement, ProgressUpdate } from '../../stores/NotificationStore';
import { Spacer } from '../Spacer';
import { Spacing } from '../Spacing';
import { Text } from '../Text';
import { useTheme } from '../theme/useTheme';
import { ProgressExperience } from './ProgressExperience';
import { ProgressSteps } from './ProgressSteps';

interface Props {
  achievement: NotifiedAchievement;
  progress: ProgressUpdate;
}

export const ProgressAchievement = observer(({ achievement, progress }: Props) => {
  const { environmentService } = useDependencies();
  const { colors } = useTheme();
  const { title, completedSteps, totalSteps, steps } = achievement;
  return (
    <View>
      <Text style={{ fontSize: environmentService.getAdjustedFontSize(18), color: colors.brand }}>
        {`${Translations.applicationByName(title)} (${completedSteps}/${totalSteps})`}
      </Text>
      <Spacer />
      <ProgressSteps steps={steps} />
      <Spacer spacing={Spacing.S16} />
      <ProgressExperience progress={progress} />
    </View>
  );
});
