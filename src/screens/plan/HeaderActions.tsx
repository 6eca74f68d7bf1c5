import { observer } from 'mobx-react-lite';
import { Image, StyleSheet, View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { Icon } from '../../ui/Icon';
import { Touchable } from '../../ui/Touchable';
import { useTheme } from '../../ui/theme/useTheme';

/** Explains the cycles and opens the questionnaire where the user left it. */
export const HeaderActions = observer(() => {
  const { environmentService, guidesStore, surveyStore } = useDependencies();
  const { stroke } = useTheme();
  const helpSize = environmentService.getAdjustedIconSize(22);
  const openQuestionnaire = () => {
    surveyStore.questionsDialog.open();
    surveyStore.playSoundOfCurrentPage();
  };
  return (
    <View style={styles.row}>
      <Touchable
        label={Translations.application('ruvo_explains')}
        onPress={() => guidesStore.openVideoDialog('ruvo_explains_after_questionnaire')}
        hitSlop={{ top: 20, bottom: 20, left: 20, right: 10 }}
        style={styles.help}
      >
        <Image
          source={require('../../resources/assets/images/common/help.png')}
          tintColor={stroke.strong}
          style={{ width: helpSize, height: helpSize }}
        />
      </Touchable>
      <Touchable
        label={Translations.application('survey')}
        onPress={openQuestionnaire}
        hitSlop={{ top: 20, bottom: 20, left: 10, right: 20 }}
        style={styles.tune}
      >
        <Icon name="tune" size={environmentService.getAdjustedIconSize(32)} color={stroke.strong} />
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', flexGrow: 1 },
  help: { marginLeft: 10 },
  tune: { marginLeft: 20 },
});
