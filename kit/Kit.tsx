import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { DependencyContext } from '../src/dependencies/useDependencies';
import { BrandColors } from '../src/edition/BrandColors';
import { DarkTheme, LightTheme } from '../src/resources/Theme';
import { LoginScreen } from '../src/screens/login/LoginScreen';
import { NotificationStack } from '../src/ui/notifications/NotificationStack';
import { ThemeProvider } from '../src/ui/theme/ThemeProvider';
import { createKitDependencies, KitSettings } from './createKitDependencies';
import { KitPage } from './KitPage';
import { LongList } from './LongList';

// In a browser the address chooses what to look at, as in ?page=login&theme=light&size=tablet.
const wanted = new URLSearchParams(globalThis.location?.search ?? '');
const pages = { elements: KitPage, login: LoginScreen, list: LongList };

/** Every element of the user interface kit, for those who build with it. */
export const Kit = observer(() => {
  const [settings] = useState(() => new KitSettings(wanted.get('theme') !== 'light', wanted.get('size') === 'tablet'));
  // The size of the elements is read once from the device: another size needs other services.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the settings hold the size.
  const dependencies = useMemo(() => createKitDependencies(settings), [settings.isTablet]);
  const { buildFlavor } = dependencies.environmentService;
  LightTheme.colors.brand = BrandColors[buildFlavor];
  DarkTheme.colors.brand = BrandColors[buildFlavor];

  const Page = pages[(wanted.get('page') ?? 'elements') as keyof typeof pages];
  return (
    <DependencyContext value={dependencies}>
      <View style={styles.window}>
        <ThemeProvider key={settings.currentTheme.type} initialTheme={settings.currentTheme}>
          <SafeAreaProvider>
            <Page />
            <NotificationStack />
          </SafeAreaProvider>
        </ThemeProvider>
      </View>
    </DependencyContext>
  );
});

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: 'black' },
});
