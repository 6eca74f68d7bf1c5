import type { ViewStyle } from 'react-native';
import { Files } from '../../content/media/Files';
import { useDependencies } from '../../dependencies/useDependencies';
import type { Workout } from '../../model/Workout';
import { WorkoutOfBuilder } from '../../model/WorkoutOfBuilder';
import { WorkoutOfPlan } from '../../model/WorkoutOfPlan';
import { Assets } from '../../resources/Assets';
import type { ImageAssets } from '../../resources/imageAssetsVarno';
import { Image } from '../../ui/Image';
import { CachedImage } from '../../ui/media/CachedImage';
import { useTheme } from '../../ui/theme/useTheme';
import { PlanWeekPicture } from './PlanWeekPicture';

interface Props {
  workout: Workout;
  style: ViewStyle;
}

/** The picture on a workout's card. */
export const WorkoutPicture = ({ workout, style }: Props) => {
  const { environmentService } = useDependencies();
  const { fill } = useTheme();
  if (workout instanceof WorkoutOfPlan && workout.week) return <PlanWeekPicture week={workout.week} style={style} />;

  const source = getBuiltInPicture(workout, Assets.image(environmentService.buildFlavor));
  if (source) return <Image source={source} style={style} />;

  const { thumbnail } = Files.workout(workout.id);
  return thumbnail && <CachedImage metadata={thumbnail} backgroundColor={fill.strong} isOnButton style={style} />;
};

const builderPictures = 6;

function getBuiltInPicture(workout: Workout, pictures: ImageAssets) {
  if (workout instanceof WorkoutOfPlan) {
    return workout.category === 'cooldown' ? pictures.training_plan_cooldown : pictures.training_plan_warmup;
  }
  if (workout instanceof WorkoutOfBuilder) {
    const number = (workout.workoutNumber % builderPictures) + 1;
    return pictures[`builder_thumbnail_${number}` as keyof ImageAssets];
  }
  return undefined;
}
