/** The file that draws each font family. "Roboto" is only written in bold, so its file is the bold face. */
export const fonts = {
  'Roboto-Thin': require('./assets/fonts/Roboto-Thin.ttf'),
  'Roboto-Light': require('./assets/fonts/Roboto-Light.ttf'),
  'Roboto-Regular': require('./assets/fonts/Roboto-Regular.ttf'),
  'Roboto-Medium': require('./assets/fonts/Roboto-Medium.ttf'),
  Roboto: require('./assets/fonts/Roboto.ttf'),
  'Montserrat-Regular': require('./assets/fonts/Montserrat-Regular.ttf'),
  'Montserrat-Bold': require('./assets/fonts/Montserrat-Bold.ttf'),
};
