import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { Text } from '../Text';
import { useTheme } from '../theme/useTheme';

interface Props {
  /** A text key. */
  text?: string;
}

export const Subtitle = ({ text }: Props) => {
  const { environmentService } = useDependencies();
  const { colors } = useTheme();
  if (!text) return null;
  return (
    <Text style={{ fontSize: environmentService.getAdjustedFontSize(18), color: colors.brand }}>
      {Translations.applicationByName(text)}
    </Text>
  );
};
