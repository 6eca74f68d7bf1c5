import { useDependencies } from '../../app/useDependencies';
import { Assets } from '../../resources/Assets';
import { Translations } from '../../services/Translations';
import { HeaderImage } from '../../ui/HeaderImage';
import { Screen } from '../../ui/Screen';

export function TrainingPlanScreen() {
  const { environmentService } = useDependencies();
  return (
    <Screen showHeader={false}>
      <HeaderImage
        imageSource={Assets.image(environmentService.buildFlavor).training_plan_header}
        title={Translations.application('training_plan')}
      />
    </Screen>
  );
}
