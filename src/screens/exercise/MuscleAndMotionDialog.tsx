import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Linking, ScrollView, StyleSheet } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { ThemeType } from '../../resources/Theme';
import { Translations } from '../../services/Translations';
import { ButtonFilled } from '../../ui/ButtonFilled';
import { Dialog } from '../../ui/Dialog';
import { Headline } from '../../ui/Headline';
import { Icon } from '../../ui/Icon';
import { Padding } from '../../ui/Padding';
import { Paragraph } from '../../ui/Paragraph';
import { Spacer } from '../../ui/Spacer';
import { Spacing } from '../../ui/Spacing';
import { Text } from '../../ui/Text';
import { Touchable } from '../../ui/Touchable';
import { useTheme } from '../../ui/theme/useTheme';

/** Says where the partner's link leads, until the user has read it once. */
export const MuscleAndMotionDialog = observer(({ link }: { link: string }) => {
  const { exerciseStore, settingsStore, environmentService } = useDependencies();
  const { canvas, fill, type } = useTheme();
  const [isLastTime, setIsLastTime] = useState(true);
  const title = Translations.application('muscle_and_motion_partner');
  const follow = () => {
    settingsStore.setRedirectToMuscleAndMotionEnabled(isLastTime);
    void Linking.openURL(link);
    exerciseStore.muscleAndMotionDialog.close();
  };
  return (
    <Dialog
      state={exerciseStore.muscleAndMotionDialog}
      label={title}
      style={{ backgroundColor: type === ThemeType.DARK ? fill.strong : canvas }}
    >
      <ScrollView style={styles.message}>
        <Padding>
          <Headline style={styles.centered}>{title}</Headline>
          <Spacer />
          <Paragraph style={[styles.centered, { fontSize: environmentService.getAdjustedFontSize(14) }]}>
            {Translations.application('muscle_and_motion_description')}
          </Paragraph>
          <Spacer spacing={Spacing.S24} />
          <ButtonFilled label={Translations.application('muscle_and_motion_button')} width="100%" onPress={follow} />
          <Spacer spacing={Spacing.S16} />
          <LastTime isChecked={isLastTime} onPress={() => setIsLastTime(!isLastTime)} />
        </Padding>
      </ScrollView>
    </Dialog>
  );
});

const LastTime = ({ isChecked, onPress }: { isChecked: boolean; onPress: () => void }) => {
  const { environmentService } = useDependencies();
  const { text } = useTheme();
  return (
    <Touchable hasWords role="checkbox" aria-checked={isChecked} onPress={onPress} hitSlop={10} style={styles.choice}>
      <Icon name={isChecked ? 'check-box' : 'check-box-outline-blank'} size={24} color={text.secondary} />
      <Text style={{ fontSize: environmentService.getAdjustedFontSize(14), color: text.secondary }}>
        {Translations.application('dont_show_message_again')}
      </Text>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  // As high as its content.
  message: { flexGrow: 0 },
  centered: { textAlign: 'center' },
  choice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
