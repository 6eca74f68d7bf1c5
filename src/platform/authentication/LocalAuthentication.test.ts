import type { CloudUser } from '../CloudAuthentication';
import { MemoryTextStore } from '../textStore/MemoryTextStore';
import { LocalAuthentication } from './LocalAuthentication';

const nextState = (authentication: LocalAuthentication) =>
  new Promise<CloudUser | null>(resolve => {
    const stop = authentication.onStateChanged(user => {
      resolve(user);
      setTimeout(() => stop());
    });
  });

test('an account is remembered over a restart and a sign-out, until it is deleted', async () => {
  const session = new MemoryTextStore();
  const authentication = new LocalAuthentication(session);
  const heard: (string | undefined)[] = [];
  expect(await nextState(authentication)).toBeNull();
  authentication.onStateChanged(user => heard.push(user?.uid));

  await authentication.signIn();
  const uid = authentication.currentUser?.uid;
  expect(await nextState(new LocalAuthentication(session))).toEqual({ uid });

  await authentication.signOut();
  expect(await nextState(new LocalAuthentication(session))).toBeNull();
  await authentication.signIn();
  expect(authentication.currentUser?.uid).toBe(uid);

  await authentication.deleteCurrentUser();
  const restarted = new LocalAuthentication(session);
  expect(await nextState(restarted)).toBeNull();
  await restarted.signIn();
  expect(restarted.currentUser?.uid).not.toBe(uid);
  expect(heard).toEqual([undefined, uid, undefined, uid, undefined]);
});

test('a tab that was opened before the first sign-in joins its account, and leaves it when it is deleted', async () => {
  const session = new MemoryTextStore();
  const [one, other] = [new LocalAuthentication(session), new LocalAuthentication(session)];
  for (const tab of [one, other]) expect(await nextState(tab)).toBeNull();
  await one.signIn();
  await other.signIn();
  expect(other.currentUser).toEqual(one.currentUser);

  await one.deleteCurrentUser();
  expect(await nextState(new LocalAuthentication(session))).toBeNull();
});

test('an unreadable account leaves the user signed out, not the app unusable', async () => {
  const session = new MemoryTextStore();
  await session.set('account', '{"uid":');
  jest.spyOn(console, 'warn').mockImplementation();
  const authentication = new LocalAuthentication(session);
  expect(await nextState(authentication)).toBeNull();
  await authentication.signIn();
  expect(authentication.currentUser).not.toBeNull();
});
