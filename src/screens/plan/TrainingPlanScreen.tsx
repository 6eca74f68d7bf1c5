import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useDependencies } from '../../dependencies/useDependencies';
import { GuideVideoDialog } from '../menu/GuideVideoDialog';
import { SurveyQuestionsDialog } from '../survey/SurveyQuestionsDialog';
import { SurveyTypeDialog } from '../survey/SurveyTypeDialog';
import { IntroVideo } from './IntroVideo';
import { TrainingPlan } from './TrainingPlan';
import { TrainingPlanIntro } from './TrainingPlanIntro';

/** The app's first page: the way to a plan, and from then on the plan. */
export const TrainingPlanScreen = observer(() => {
  const { scrollOffsetStore, surveyStore } = useDependencies();

  useEffect(() => {
    scrollOffsetStore.resetWorkoutListOffset();
    scrollOffsetStore.resetKataListOffset();
  }, [scrollOffsetStore]);

  return (
    <>
      <GuideVideoDialog />
      <SurveyTypeDialog />
      <SurveyQuestionsDialog />
      <IntroVideo />
      {surveyStore.showIntro ? <TrainingPlanIntro /> : <TrainingPlan />}
    </>
  );
});
