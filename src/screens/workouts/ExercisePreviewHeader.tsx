import { StyleSheet, View } from 'react-native';
import { Translations } from '../../services/Translations';
import { Headline } from '../../ui/Headline';
import { GuideButton } from '../menu/GuideButton';

/** Stands above the sets. A guide explains what the numbers on the cards mean. */
export const ExercisePreviewHeader = () => (
  <View style={styles.row}>
    <Headline>{Translations.application('exercise_preview')}</Headline>
    <GuideButton guide="ruvo_explains_what_is_rpe" size={20} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
