import { untracked } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useDependencies } from '../../dependencies/useDependencies';
import { Assets } from '../../resources/Assets';
import { Translations } from '../../services/Translations';
import { WorkoutBrowser } from './WorkoutBrowser';

export const KataListScreen = observer(() => {
  const { environmentService, scrollOffsetStore, workoutListStore } = useDependencies();

  useEffect(() => {
    scrollOffsetStore.resetTrainingPlanListOffset();
    scrollOffsetStore.resetWorkoutListOffset();
  }, [scrollOffsetStore]);

  return (
    <WorkoutBrowser
      title={Translations.application('kata_list_title')}
      intro={Translations.application('kata_intro')}
      imageSource={Assets.image(environmentService.buildFlavor).katas_header}
      workouts={workoutListStore.kataWorkouts}
      filter={{
        selectables: workoutListStore.kataWorkoutCategories,
        selection: workoutListStore.kataWorkoutsFilterSelection,
        onSelect: workoutListStore.selectKataWorkoutsFilter,
        hideAllTag: true,
      }}
      initialScrollOffset={untracked(() => scrollOffsetStore.kataListOffset)}
      onScrollEnd={scrollOffsetStore.setKataListOffset}
    />
  );
});
