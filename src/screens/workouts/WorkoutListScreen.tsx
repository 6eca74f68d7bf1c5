import { useDependencies } from '../../app/useDependencies';
import { Assets } from '../../resources/Assets';
import { Translations } from '../../services/Translations';
import { HeaderImage } from '../../ui/HeaderImage';
import { Screen } from '../../ui/Screen';

export function WorkoutListScreen() {
  const { environmentService } = useDependencies();
  return (
    <Screen showHeader={false}>
      <HeaderImage
        imageSource={Assets.image(environmentService.buildFlavor).workouts_header}
        title={Translations.application('workouts')}
      />
    </Screen>
  );
}
