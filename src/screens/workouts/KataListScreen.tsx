import { useDependencies } from '../../app/useDependencies';
import { Assets } from '../../resources/Assets';
import { Translations } from '../../services/Translations';
import { HeaderImage } from '../../ui/HeaderImage';
import { Screen } from '../../ui/Screen';

export function KataListScreen() {
  const { environmentService } = useDependencies();
  return (
    <Screen showHeader={false}>
      <HeaderImage
        imageSource={Assets.image(environmentService.buildFlavor).katas_header}
        title={Translations.application('katas')}
      />
    </Screen>
  );
}
