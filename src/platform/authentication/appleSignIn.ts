import { createLocalSignIn } from './createLocalSignIn';

/** Only Apple's phones offer it. */
export const appleSignIn = createLocalSignIn('apple');
