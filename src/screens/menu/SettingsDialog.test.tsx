import { fireEvent, screen } from '@testing-library/react-native';
import { SupportedLanguage } from '../../edition/languages';
import { Translations } from '../../services/Translations';
import { SettingsStore } from '../../stores/SettingsStore';
import { drawInApp } from '../../testing/drawInApp';
import { FakeNotificationStore } from '../../testing/FakeNotificationStore';
import { SettingsDialog } from './SettingsDialog';

function open() {
  const documents = { fetchSettingsData: async () => undefined, persistSettingsData: async () => {} };
  const settingsStore = new SettingsStore(documents, { initializeWorkouts() {} }, new FakeNotificationStore(), {});
  settingsStore.settingsDialog.open();
  drawInApp(<SettingsDialog />, { dependencies: { settingsStore } });
  return settingsStore;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => Translations.setLocale(SupportedLanguage.en_GB));

test.each([
  { label: 'Dark mode', setting: 'darkModeEnabled' },
  { label: 'Audio', setting: 'audioEnabled' },
  { label: 'Notifications', setting: 'notificationsEnabled' },
  { label: 'Immediate start', setting: 'automaticReady' },
  { label: 'Imperial units', setting: 'imperialUnits' },
] as const)('$label shows and switches its own setting', ({ label, setting }) => {
  const settings = open();
  const isOn = settings[setting];
  fireEvent.press(screen.getByRole('switch', { name: label, checked: isOn }));
  screen.getByRole('switch', { name: label, checked: !isOn });
  expect(settings[setting]).toBe(!isOn);
});

test('another language renames everything while the dialog stays open', () => {
  open();
  fireEvent.press(screen.getByRole('button', { name: /Get ready/ }));
  fireEvent.press(screen.getByRole('radio', { name: '1 minute' }));
  fireEvent.press(screen.getByRole('button', { name: /Language/ }));
  fireEvent.press(screen.getByRole('radio', { name: 'German' }));

  screen.getByText('Einstellungen');
  screen.getByRole('switch', { name: 'Dunkles Design' });
  screen.getByText('1 Minute');
  screen.getByText('Deutsch');
});
