import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { Icon } from '../../ui/Icon';
import { Touchable } from '../../ui/Touchable';
import { useTheme } from '../../ui/theme/useTheme';
import { GuideButton } from '../menu/GuideButton';

/** Explains the cycles and opens the questionnaire where the user left it. */
export const HeaderActions = observer(() => {
  const { environmentService, surveyStore } = useDependencies();
  const { stroke } = useTheme();
  const openQuestionnaire = () => {
    surveyStore.questionsDialog.open();
    surveyStore.playSoundOfCurrentPage();
  };
  return (
    <View style={styles.row}>
      <GuideButton
        guide="ruvo_explains_after_questionnaire"
        size={22}
        hitSlop={{ top: 20, bottom: 20, left: 20, right: 10 }}
      />
      <Touchable
        label={Translations.application('survey')}
        onPress={openQuestionnaire}
        hitSlop={{ top: 20, bottom: 20, left: 10, right: 20 }}
      >
        <Icon name="tune" size={environmentService.getAdjustedIconSize(32)} color={stroke.strong} />
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', flexGrow: 1, gap: 20, marginLeft: 10 },
});
