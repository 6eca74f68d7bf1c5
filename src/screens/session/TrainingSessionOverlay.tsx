import { StyleSheet, View } from 'react-native';
import { DarkTheme, LightTheme } from '../../resources/Theme';
import { ThemeProvider } from '../../ui/theme/ThemeProvider';
import { TrainingSessionOverlayExercise } from './TrainingSessionOverlayExercise';
import { TrainingSessionOverlayIntro } from './TrainingSessionOverlayIntro';
import { TrainingSessionOverlayOutro } from './TrainingSessionOverlayOutro';
import { TrainingSessionOverlayProgress } from './TrainingSessionOverlayProgress';

/** What lies above the pictures. These are filmed on white, so the session looks the same in both of the app's themes. */
export const TrainingSessionOverlay = () => (
  <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
    <ThemeProvider initialTheme={LightTheme}>
      <TrainingSessionOverlayExercise />
      <TrainingSessionOverlayProgress />
    </ThemeProvider>
    <ThemeProvider initialTheme={DarkTheme}>
      <TrainingSessionOverlayIntro />
      <TrainingSessionOverlayOutro />
    </ThemeProvider>
  </View>
);
