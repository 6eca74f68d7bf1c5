import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { Icon } from '../../ui/Icon';
import { Touchable } from '../../ui/Touchable';
import { Surface } from '../../ui/theme/Surface';
import { useTheme } from '../../ui/theme/useTheme';
import { SurveyTypeName } from './SurveyTypeName';

/** Hands changed answers in, and changes the kind of questionnaire. */
export const SurveyTypeBadge = observer(() => {
  const { environmentService, surveyStore } = useDependencies();
  const { fill, stroke } = useTheme();
  if (surveyStore.showIntro) return null;
  const { canSubmit, hasNextPage, submissionDialog, survey, surveyTypeDialog } = surveyStore;
  const height = environmentService.getAdjustedViewSize(42);
  return (
    <Surface color={fill.subtle}>
      <View style={[styles.badge, { height, backgroundColor: fill.subtle }]}>
        <Touchable
          // The last page has a button of this name.
          {...(hasNextPage ? { label: Translations.application('create_training_plan') } : { hasOwnButton: true })}
          disabled={!canSubmit}
          onPress={submissionDialog.open}
          style={[styles.part, { width: height }]}
        >
          <Icon
            name="done-all"
            size={environmentService.getAdjustedIconSize(24)}
            color={canSubmit ? stroke.strong : stroke.light}
          />
        </Touchable>
        <Touchable hasWords onPress={surveyTypeDialog.open} style={[styles.part, styles.type]}>
          <SurveyTypeName
            type={survey.type}
            style={{ fontSize: environmentService.getAdjustedFontSize(16), fontFamily: 'Roboto-Medium' }}
          />
        </Touchable>
      </View>
    </Surface>
  );
});

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', borderRadius: 8, overflow: 'hidden' },
  part: { height: '100%', alignItems: 'center', justifyContent: 'center' },
  type: { paddingRight: 14, paddingLeft: 4 },
});
