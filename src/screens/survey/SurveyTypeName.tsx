import type { StyleProp, TextStyle } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { SurveyType } from '../../survey/answers';
import { Text } from '../../ui/Text';
import { useTheme } from '../../ui/theme/useTheme';

interface Props {
  type: SurveyType;
  style?: StyleProp<TextStyle>;
}

/** Where the user trains, which tells the two kinds of questionnaire apart. */
export const SurveyTypeName = ({ type, style }: Props) => {
  const { environmentService } = useDependencies();
  const { colors } = useTheme();
  const isBasic = type === SurveyType.BASIC;
  const place = isBasic ? (environmentService.isFlavorQuellin ? 'court' : 'home') : 'gym';
  return (
    <Text style={[{ color: isBasic ? colors.ocean : colors.orange }, style]}>
      {Translations.application(place).toUpperCase()}
    </Text>
  );
};
