import { observer } from 'mobx-react-lite';
import type { RefObject } from 'react';
import { type TextInput as NativeTextInput, StyleSheet, View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { Text } from '../../ui/Text';
import { TextInput } from '../../ui/TextInput';
import { useTheme } from '../../ui/theme/useTheme';

interface Props {
  nameField: RefObject<NativeTextInput | null>;
  /** The user tried to save. */
  needsName: boolean;
}

/** What the workout is called and what it is about. */
export const WorkoutFields = observer(({ nameField, needsName }: Props) => {
  const { builderStore, environmentService } = useDependencies();
  const { colors, fill, text } = useTheme();
  const { workoutInCreation: workout } = builderStore;
  const look = [
    styles.field,
    { backgroundColor: fill.light, borderColor: fill.light, fontSize: environmentService.getAdjustedFontSize(16) },
  ];
  return (
    <View style={styles.fields}>
      <TextInput
        ref={nameField}
        value={workout.title}
        placeholder={Translations.application('workout_name')}
        placeholderTextColor={text.tertiary}
        onChangeText={title => workout.setTitle(title)}
        style={look}
      />
      {needsName && workout.title === '' && (
        <Text role="alert" style={{ fontSize: environmentService.getAdjustedFontSize(14), color: colors.red }}>
          {Translations.application('enter_workout_title')}
        </Text>
      )}
      <TextInput
        value={workout.description}
        placeholder={Translations.application('description')}
        placeholderTextColor={text.tertiary}
        onChangeText={description => workout.setDescription(description)}
        multiline
        numberOfLines={6}
        style={[look, styles.tall]}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  fields: { gap: 12 },
  field: { padding: 12 },
  tall: { height: 120, textAlignVertical: 'top' },
});
