import { fonts } from './fonts';

/**
 * Makes the app's fonts known to the browser, which fetches each one when a text first needs it. Every family also gets
 * its true bold face, since the browser would otherwise smear the normal one. "Roboto" also gets a normal face: it stands
 * among the browsers' own fonts, which running text is set in.
 */
export function registerFonts() {
  for (const [family, file] of Object.entries(fonts)) {
    const boldFile = family.startsWith('Montserrat') ? fonts['Montserrat-Bold'] : fonts.Roboto;
    const normalFile = family === 'Roboto' ? fonts['Roboto-Regular'] : file;
    document.fonts.add(new FontFace(family, `url(${normalFile})`, { weight: '100 500' }));
    document.fonts.add(new FontFace(family, `url(${boldFile})`, { weight: '600 900' }));
  }
}
