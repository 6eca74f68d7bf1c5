import { untracked } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { ApplicationTextKey } from '../../content/texts/applicationTexts';
import { useDependencies } from '../../dependencies/useDependencies';
import { Configuration } from '../../edition/Configuration';
import { Assets } from '../../resources/Assets';
import { Translations } from '../../services/Translations';
import { WorkoutBrowser } from './WorkoutBrowser';

export const WorkoutListScreen = observer(() => {
  const { environmentService, scrollOffsetStore, workoutListStore } = useDependencies();
  const { buildFlavor } = environmentService;
  const nameEdition = (key: ApplicationTextKey) =>
    Translations.application(key).replace('$flavor', Configuration.metadata(buildFlavor).name);

  useEffect(() => {
    scrollOffsetStore.resetTrainingPlanListOffset();
    scrollOffsetStore.resetKataListOffset();
  }, [scrollOffsetStore]);

  return (
    <WorkoutBrowser
      title={nameEdition('workout_list_title')}
      intro={nameEdition('workout_intro')}
      imageSource={Assets.image(buildFlavor).workouts_header}
      workouts={workoutListStore.commonWorkouts}
      filter={{
        selectables: workoutListStore.commonWorkoutCategories,
        selection: workoutListStore.commonWorkoutsFilterSelection,
        onSelect: workoutListStore.selectCommonWorkoutsFilter,
      }}
      initialScrollOffset={untracked(() => scrollOffsetStore.workoutListOffset)}
      onScrollEnd={scrollOffsetStore.setWorkoutListOffset}
    />
  );
});
