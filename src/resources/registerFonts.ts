import { whenLineReturns } from '../platform/whenLineReturns';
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
    registerStandIn(family, family.endsWith('Bold') ? boldStandIns : standIns, { weight: '100 500' });
    registerStandIn(family, boldStandIns, { weight: '600 900' });
    register(family, normalFile, { weight: '100 500' });
    register(family, boldFile, { weight: '600 900' });
  }
  // Cut down to the icons of `icons.json`, and there before the first of them: another font would show boxes.
  void register('MaterialIcons', require('./assets/fonts/MaterialIcons.ttf'), { display: 'block' }).load();
}

/** What Android, Apple's devices, Windows and Linux have. */
const standIns = ['Roboto', 'Helvetica Neue', 'Arial', 'Liberation Sans'];
const boldStandIns = ['Roboto Bold', 'Helvetica Neue Bold', 'Arial Bold', 'Liberation Sans Bold', ...standIns];

/** Until a file is there, browsers would set its text in a newspaper's font. A face that is added later goes first. */
function registerStandIn(family: string, names: readonly string[], descriptors: FontFaceDescriptors) {
  document.fonts.add(new FontFace(family, names.map(name => `local("${name}")`).join(), descriptors));
}

function register(family: string, file: string, descriptors: FontFaceDescriptors) {
  const face = new FontFace(family, `url(${file})`, descriptors);
  document.fonts.add(face);
  // The browser never asks again for one that failed.
  face.loaded.catch(() =>
    whenLineReturns(() => {
      document.fonts.delete(face);
      register(family, file, descriptors);
    }),
  );
  return face;
}
