import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { Paragraph } from '../../ui/Paragraph';
import { Picker } from '../../ui/Picker';
import { Spacer } from '../../ui/Spacer';
import { Spacing } from '../../ui/Spacing';
import { Text } from '../../ui/Text';
import { TitledCard } from '../../ui/TitledCard';
import { Toggle } from '../../ui/Toggle';
import { useTheme, useThemeContext } from '../../ui/theme/useTheme';
import { MenuPage } from './MenuPage';

export const SettingsDialog = observer(() => {
  const { environmentService, settingsStore } = useDependencies();
  const { text } = useTheme();
  return (
    <MenuPage state={settingsStore.settingsDialog} title={Translations.application('settings')}>
      <LookAndSound />
      <Spacer spacing={Spacing.S12} />
      <Training />
      <Spacer spacing={Spacing.S12} />
      <Region />
      <Spacer spacing={Spacing.S20} />
      <Text style={[styles.version, { fontSize: environmentService.getAdjustedFontSize(12), color: text.tertiary }]}>
        {environmentService.version}
      </Text>
    </MenuPage>
  );
});

const LookAndSound = observer(() => {
  const { settingsStore } = useDependencies();
  const themeContext = useThemeContext();
  return (
    <TitledCard labelTitle={Translations.application('settings_category_audio_visual')}>
      <Toggle
        label={Translations.application('dark_mode')}
        pressed={settingsStore.darkModeEnabled}
        onPress={() => settingsStore.toggleDarkModeEnabled(themeContext)}
      />
      <Line />
      <Toggle
        label={Translations.application('audio')}
        pressed={settingsStore.audioEnabled}
        onPress={settingsStore.toggleAudioEnabled}
      />
      <Line />
      <Toggle
        label={Translations.application('notifications')}
        pressed={settingsStore.notificationsEnabled}
        onPress={settingsStore.toggleNotificationsEnabled}
      />
      <Description of="notifications" />
    </TitledCard>
  );
});

const Training = observer(() => {
  const { settingsStore } = useDependencies();
  return (
    <TitledCard labelTitle={Translations.application('workout')}>
      <Picker
        label={Translations.application('get_ready')}
        selection={settingsStore.selectedGetReadyTime}
        selectables={settingsStore.getReadyTimeSelectables}
        onSelect={settingsStore.selectGetReadyTime}
      />
      <Description of="get_ready" />
      <Line />
      <Toggle
        label={Translations.application('auto_ready')}
        pressed={settingsStore.automaticReady}
        onPress={settingsStore.toggleAutomaticReady}
      />
      <Description of="auto_ready" />
    </TitledCard>
  );
});

const Region = observer(() => {
  const { settingsStore } = useDependencies();
  return (
    <TitledCard labelTitle={Translations.application('settings_category_regional')}>
      <Picker
        label={Translations.application('language')}
        selection={settingsStore.selectedLanguage}
        selectables={settingsStore.languageSelectables}
        onSelect={settingsStore.selectLanguage}
      />
      <Line />
      <Toggle
        label={Translations.application('use_metric')}
        pressed={settingsStore.imperialUnits}
        onPress={settingsStore.toggleImperialUnits}
      />
      <Description of="use_metric" />
    </TitledCard>
  );
});

const Line = () => <Spacer spacing={Spacing.S32} showLine />;

const Description = ({ of: setting }: { of: 'notifications' | 'get_ready' | 'auto_ready' | 'use_metric' }) => {
  const { environmentService } = useDependencies();
  const { text } = useTheme();
  const size = environmentService.getAdjustedFontSize(14);
  return (
    <Paragraph style={[styles.description, { fontSize: size, lineHeight: size * 1.4, color: text.tertiary }]}>
      {Translations.application(`${setting}_description`)}
    </Paragraph>
  );
};

const styles = StyleSheet.create({
  description: { marginTop: 8 },
  version: { textAlign: 'center' },
});
