import { Image, StyleSheet, View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { Headline } from '../../ui/Headline';
import { Touchable } from '../../ui/Touchable';

/** Stands above the sets. A guide video explains what the numbers on the cards mean. */
export const ExercisePreviewHeader = () => {
  const { environmentService, guidesStore } = useDependencies();
  const size = environmentService.getAdjustedIconSize(20);
  const guide = 'ruvo_explains_what_is_rpe';
  return (
    <View style={styles.row}>
      <Headline>{Translations.application('exercise_preview')}</Headline>
      <Touchable
        label={Translations.application(guide)}
        hitSlop={20}
        onPress={() => void guidesStore.openVideoDialog(guide)}
      >
        <Image
          source={require('../../resources/assets/images/common/help.png')}
          style={{ width: size, height: size }}
        />
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
