import { Image, type Insets } from 'react-native';
import { useDependencies } from '../dependencies/useDependencies';
import { Translations } from '../services/Translations';
import { Touchable } from './Touchable';
import { useTheme } from './theme/useTheme';

interface Props {
  /** What the coach explains. */
  subject: string;
  size: number;
  hitSlop?: number | Insets;
  onPress: () => void;
}

/** A question mark that plays a film. */
export const HelpButton = ({ subject, size, hitSlop = 20, onPress }: Props) => {
  const { environmentService } = useDependencies();
  const { stroke } = useTheme();
  const side = environmentService.getAdjustedIconSize(size);
  return (
    <Touchable label={`${Translations.application('ruvo_explains')}: ${subject}`} hitSlop={hitSlop} onPress={onPress}>
      <Image
        source={require('../resources/assets/images/common/help.png')}
        tintColor={stroke.strong}
        style={{ width: side, height: side }}
      />
    </Touchable>
  );
};
