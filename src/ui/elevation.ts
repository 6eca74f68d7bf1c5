import { Platform, type ViewStyle } from 'react-native';

/** The shadow of a raised element. Only Android draws one from the height alone. */
export function elevation(height: number): ViewStyle {
  if (Platform.OS === 'android') return { elevation: height };
  if (height === 0) return { elevation: 0, boxShadow: [] };
  return { elevation: height, boxShadow: `0 ${height / 2}px ${height * 1.5}px rgba(0, 0, 0, 0.25)` };
}
