/*
 * Checks signing in, signing out, confirming and deleting an account with the real Firebase SDK
 * against a sign-in emulator on this machine. The setup starts the emulator, puts its settings
 * into the environment, and only then loads the firebase module and points it there. The test then
 * walks one account through its whole life, so its steps depend on their order. Where the
 * emulator's package has not been fetched, the suite is skipped with a note.
 */
import { connectAuthEmulator } from 'firebase/auth';
import { FirebaseAuthentication } from '../src/platform/authentication/FirebaseAuthentication';
import type { Credential } from '../src/platform/CloudAuthentication';
import {
  authEmulator,
  describeWhere,
  type Emulator,
  emulatorSettings,
  hasAuthEmulator,
  startAuthEmulator,
} from './emulators';

const tests = () => {
  let emulator: Emulator;
  let authentication: FirebaseAuthentication;

  beforeAll(async () => {
    emulator = await startAuthEmulator();
    // Must come before the import below, which is dynamic for this reason: a static one would run
    // before any setup.
    Object.assign(process.env, emulatorSettings);
    const firebase = await import('../src/platform/cloud/firebase');
    connectAuthEmulator(firebase.authentication, `http://${emulator.host}:${emulator.port}`, { disableWarnings: true });
    authentication = new FirebaseAuthentication(async () => firebase);
  });

  afterAll(() => emulator?.stop());

  /** The emulator takes the token's content as it stands. */
  const google = (name: string): Credential => ({
    provider: 'google',
    idToken: JSON.stringify({ sub: name, email: `${name}@example.com`, email_verified: true }),
  });

  test('the listener hears who comes and goes, and an account is deleted only by its owner', async () => {
    const heard: unknown[] = [];
    authentication.onStateChanged(user => heard.push(user?.email));

    await authentication.signIn(google('anna'));
    const uid = authentication.currentUser?.uid;
    await authentication.signOut();
    await authentication.signIn(google('anna'));
    expect(authentication.currentUser?.uid).toBe(uid);

    await expect(authentication.reauthenticate(google('ben'))).rejects.toMatchObject({ code: 'auth/user-mismatch' });
    await authentication.reauthenticate(google('anna'));
    await authentication.deleteCurrentUser();
    // The first undefined is the signed-out state at the start, the last one the deletion. Neither
    // ben's refused confirmation nor anna's own adds an entry.
    expect(heard).toEqual([undefined, 'anna@example.com', undefined, 'anna@example.com', undefined]);

    await authentication.signIn(google('anna'));
    // The same Google identity now gets a new uid, which shows that the old account is really
    // gone.
    expect(authentication.currentUser?.uid).not.toBe(uid);
  });
};

describeWhere(hasAuthEmulator(), 'signing in to the cloud', tests, authEmulator);
