import { observer } from 'mobx-react-lite';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { MenuPage } from './MenuPage';
import { StepsCard } from './StepsCard';

export const AchievementsDialog = observer(() => {
  const { progressionStore } = useDependencies();
  return (
    <MenuPage state={progressionStore.achievementsDialog} title={Translations.application('achievements')} isReadOnly>
      {progressionStore.achievements.map(achievement => (
        <StepsCard key={achievement.id} goal={achievement} />
      ))}
    </MenuPage>
  );
});
