import { observer } from 'mobx-react-lite';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { MenuPage } from './MenuPage';
import { StepsCard } from './StepsCard';

export const RanksDialog = observer(() => {
  const { progressionStore } = useDependencies();
  return (
    <MenuPage state={progressionStore.ranksDialog} title={Translations.application('ranks')} isReadOnly>
      {progressionStore.ranks.map(rank => (
        <StepsCard
          key={rank.id}
          goal={rank}
          remark={rank.id === 'beginner' ? Translations.application('initial_rank') : undefined}
        />
      ))}
    </MenuPage>
  );
});
