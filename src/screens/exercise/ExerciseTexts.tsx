import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ApplicationTextKey } from '../../content/texts/applicationTexts';
import { useDependencies } from '../../dependencies/useDependencies';
import type { Exercise } from '../../model/Exercise';
import { ExercisePriority } from '../../model/PlanParameters';
import { WorkoutCategory } from '../../model/WorkoutCategory';
import { capitalize } from '../../services/capitalize';
import { Translations } from '../../services/Translations';
import { MainRouteKey } from '../../stores/RouteKeys';
import { BulletList } from '../../ui/BulletList';
import { Headline } from '../../ui/Headline';
import { CachedFileLoader } from '../../ui/media/CachedFileLoader';
import { Paragraph } from '../../ui/Paragraph';
import { Spacer } from '../../ui/Spacer';
import { Spacing } from '../../ui/Spacing';

/** What the coach says about an exercise. Sections without words are left out. */
export const ExerciseTexts = observer(({ exercise }: { exercise: Exercise }) => {
  const { summary, purpose, description } = Translations.exercise(exercise.id);
  const reason = useReason(exercise);
  if (!Translations.hasExerciseTexts) return <CachedFileLoader />;
  return (
    <>
      <Section title="summarized" texts={summary} render={items => <BulletList items={items} intended />} />
      <Section title="trained_muscles" texts={[purpose]} />
      <Section title="reason_for_inclusion" texts={reason} />
      <Section title="detailed_description" texts={description} />
    </>
  );
});

/** Why the exercise is in the user's plan. A warm-up needs no reason. */
function useReason({ id, planParameters }: Exercise): readonly string[] {
  const { navigationStore, workoutStore } = useDependencies();
  const { currentRoute } = navigationStore;
  const isOfPlan = 'rootKey' in currentRoute && currentRoute.rootKey === MainRouteKey.TRAINING_PLAN;
  if (!isOfPlan || workoutStore.selectedWorkoutSet?.label === WorkoutCategory.WARMUP) return [];
  return planParameters?.priority === ExercisePriority.OPTIONAL_1
    ? [Translations.application('generic_filler_exercise_reason')]
    : Translations.exercise(id).reason;
}

interface SectionProps {
  title: ApplicationTextKey;
  texts: readonly string[] | undefined;
  render?: (texts: readonly string[]) => ReactNode;
}

const Section = ({ title, texts = [], render = toParagraphs }: SectionProps) => {
  const written = texts.filter(Boolean);
  if (written.length === 0) return null;
  return (
    <View>
      <Headline small>{capitalize(Translations.application(title))}</Headline>
      <Spacer />
      {render(written)}
      <Spacer spacing={Spacing.S24} />
    </View>
  );
};

const toParagraphs = (texts: readonly string[]) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: a paragraph is its place in the text.
  texts.map((text, index) => <Paragraph key={index}>{text}</Paragraph>);
