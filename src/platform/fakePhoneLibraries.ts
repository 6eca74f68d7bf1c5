// Libraries that look for their native half as soon as they are imported. Screens are drawn in tests without a phone.

jest.mock('expo-audio', () => ({
  createAudioPlayer: () => ({ addListener() {}, play() {}, pause() {}, seekTo: async () => {} }),
  setAudioModeAsync: async () => {},
}));

jest.mock('expo-video', () => ({
  useVideoPlayer: () => ({ addListener: () => ({ remove() {} }), play() {}, pause() {} }),
  VideoView: jest.requireActual('react-native').View,
}));

jest.mock('expo-notifications', () => ({
  addNotificationResponseReceivedListener: () => ({ remove() {} }),
  AndroidImportance: {},
  getAllScheduledNotificationsAsync: async () => [],
  getLastNotificationResponse: () => null,
}));

jest.mock('react-native-webview', () => ({ WebView: jest.requireActual('react-native').View }));

// Icons would draw themselves anew, in the middle of a test, once their font is there.
jest.mock('expo-font', () => ({ isLoaded: () => true, loadAsync: async () => {} }));
