import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import type { ApplicationTextKey } from '../../content/texts/applicationTexts';
import { useDependencies } from '../../dependencies/useDependencies';
import { Configuration } from '../../edition/Configuration';
import { Translations } from '../../services/Translations';
import { SurveyType } from '../../survey/answers';
import { ButtonFilled } from '../../ui/ButtonFilled';
import { chosenByArrowKeys } from '../../ui/chosenByArrowKeys';
import { Dialog } from '../../ui/Dialog';
import { FittingText } from '../../ui/FittingText';
import { headingLevel } from '../../ui/headingLevel';
import { Padding } from '../../ui/Padding';
import { Paragraph } from '../../ui/Paragraph';
import { useTheme } from '../../ui/theme/useTheme';
import { SelectableCard } from './SelectableCard';
import { SurveyTypeName } from './SurveyTypeName';

/** Where the user trains decides what the questionnaire asks. */
export const SurveyTypeDialog = observer(() => {
  const { environmentService, surveyStore } = useDependencies();
  const [selected, select] = useState(surveyStore.survey.type);
  const { assistantName } = Configuration.metadata(environmentService.buildFlavor);
  const start = () => {
    surveyStore.stopSoundOfCurrentPage();
    surveyStore.startSurvey(selected);
  };
  return (
    <Dialog state={surveyStore.surveyTypeDialog} label={Translations.application('survey')} style={styles.dialog}>
      <ScrollView>
        <Padding style={styles.content}>
          <Paragraph style={{ fontSize: environmentService.getAdjustedFontSize(14) }}>
            {Translations.application('survey_description').replace('$assistant', assistantName)}
          </Paragraph>
          <View
            {...chosenByArrowKeys}
            role="radiogroup"
            aria-label={Translations.application('type')}
            style={styles.types}
          >
            {types.map(type => (
              <TypeCard key={type} type={type} isSelected={type === selected} onPress={() => select(type)} />
            ))}
          </View>
          <ButtonFilled label={Translations.application('continue')} onPress={start} width="100%" />
        </Padding>
      </ScrollView>
    </Dialog>
  );
});

interface CardProps {
  type: SurveyType;
  isSelected: boolean;
  onPress: () => void;
}

const TypeCard = ({ type, isSelected, onPress }: CardProps) => {
  const { environmentService } = useDependencies();
  const { stroke } = useTheme();
  const { picture, description } = looks[type];
  const size = environmentService.getAdjustedIconSize(46);
  return (
    <SelectableCard isSelected={isSelected} onPress={onPress} style={styles.card}>
      <View style={styles.title}>
        <Image source={picture} tintColor={stroke.strong} style={{ width: size, height: size }} />
        <View style={styles.name}>
          <SurveyTypeName type={type} style={{ fontSize: environmentService.getAdjustedFontSize(13) }} />
          <FittingText
            {...headingLevel(2)}
            style={[styles.word, { fontSize: environmentService.getAdjustedFontSize(22) }]}
          >
            {Translations.application('survey')}
          </FittingText>
        </View>
      </View>
      <Paragraph style={{ fontSize: environmentService.getAdjustedFontSize(14) }}>
        {Translations.application(description)}
      </Paragraph>
    </SelectableCard>
  );
};

const types = [SurveyType.BASIC, SurveyType.ADVANCED];

const looks: Record<SurveyType, { picture: ImageSourcePropType; description: ApplicationTextKey }> = {
  BASIC: {
    picture: require('../../resources/assets/images/common/survey_basic.png'),
    description: 'survey_home_description',
  },
  ADVANCED: {
    picture: require('../../resources/assets/images/common/survey_advanced.png'),
    description: 'survey_gym_description',
  },
};

const styles = StyleSheet.create({
  dialog: { alignSelf: 'stretch' },
  content: { gap: 16 },
  types: { gap: 12 },
  card: { padding: 14, gap: 8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  name: { flex: 1 },
  word: { fontFamily: 'Roboto', fontWeight: 'bold' },
});
