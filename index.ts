import '@expo/metro-runtime';
// Fetches the parts of the app that load later: exercise texts, the cloud's SDK.
import 'expo';
import { configure } from 'mobx';
import { AppRegistry, Platform } from 'react-native';
import { registerFonts } from './src/resources/registerFonts';

// Plain assignments may change a store's state too.
configure({ enforceActions: 'never' });

registerFonts();

const rootComponent = 'movenza';
AppRegistry.registerComponent(rootComponent, () =>
  process.env.EXPO_PUBLIC_KIT ? require('./kit/Kit').Kit : require('./src/app/App').App,
);

if (Platform.OS === 'web') {
  AppRegistry.runApplication(rootComponent, { rootTag: document.getElementById('root') });
}
