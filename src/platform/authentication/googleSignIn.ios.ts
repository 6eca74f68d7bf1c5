import { createLocalSignIn } from './createLocalSignIn';

/** Apple's phones sign in with Apple: Google's library isn't built into their app. */
export const googleSignIn = createLocalSignIn('google');
