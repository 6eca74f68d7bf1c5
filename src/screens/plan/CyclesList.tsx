import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { useDependencies } from '../../dependencies/useDependencies';
import { Spacer } from '../../ui/Spacer';
import { Spacing } from '../../ui/Spacing';
import { CycleCard } from './CycleCard';
import { CycleDialog } from './CycleDialog';
import { CycleDuration } from './CycleDuration';
import { NextCycleCard } from './NextCycleCard';

/** A timeline, newest cycle first, with the length of each finished cycle above its card. */
export const CyclesList = observer(() => {
  const { cycles } = useDependencies().cycleStore;
  return (
    <>
      <CycleDialog />
      {cycles.map(cycle => (
        <Fragment key={cycle.startedAt}>
          {cycle.duration && <CycleDuration duration={cycle.duration} />}
          <CycleCard cycle={cycle} />
        </Fragment>
      ))}
      {cycles.length === 1 && (
        <>
          <Spacer spacing={Spacing.S20} />
          <NextCycleCard />
        </>
      )}
    </>
  );
});
