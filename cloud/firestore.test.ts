/*
 * Tests the security rules and FirebaseDocuments against a Firestore emulator that runs as a
 * process of its own. The rules are tried through clients for anna, for ben and for nobody; the
 * documents through the app's own firebase module, signed in as anna. Lost reception is played by
 * halting the emulator's process, and other devices by a second client from the test environment.
 * The document tests share one database and one cache, so some build on what earlier ones have
 * written.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  assertFails,
  assertSucceeds,
  initializeTestEnvironment,
  type RulesTestContext,
  type RulesTestEnvironment,
} from '@firebase/rules-unit-testing';
import {
  collection,
  connectFirestoreEmulator,
  deleteDoc,
  doc,
  getDoc,
  getDocs,
  query,
  setDoc,
  setLogLevel,
  terminate,
  where,
} from 'firebase/firestore';
import { when } from 'mobx';
import { FirebaseDocuments } from '../src/platform/documents/FirebaseDocuments';
import { FakeAuthentication } from '../src/testing/FakeAuthentication';
import { FakeDevice } from '../src/testing/FakeDevice';
import { FakeProviderSignIn } from '../src/testing/FakeProviderSignIn';
import {
  describeWhere,
  type Emulator,
  emulatorSettings,
  findFirestoreEmulator,
  projectId,
  startFirestoreEmulator,
} from './emulators';

/** Node has no IndexedDB: the cache is kept in memory, and keeps as much there as the browser keeps on disk. */
jest.mock('firebase/firestore', () => {
  const sdk = jest.requireActual('firebase/firestore');
  // Firestore's usual memory cache forgets a document as soon as nothing uses it. The LRU
  // collector keeps it, so that it can still be read without reception.
  const persistentLocalCache = () => sdk.memoryLocalCache({ garbageCollector: sdk.memoryLruGarbageCollector() });
  return { ...sdk, persistentLocalCache };
});

/**
 * Where the emulator has two answers for one client at a time, it may garble their lengths. The SDK takes an endless
 * answer for a used-up quota and keeps away for a minute; from a broken line it is back at once.
 */
jest.mock('@grpc/grpc-js/build/src/constants', () => {
  // Only the name's number changes: RESOURCE_EXHAUSTED, 8 in gRPC, now stands for 14, the number
  // of UNAVAILABLE.
  const { Status, ...constants } = jest.requireActual('@grpc/grpc-js/build/src/constants');
  return { ...constants, Status: { ...Status, RESOURCE_EXHAUSTED: Status.UNAVAILABLE } };
});

/**
 * Looked up while the file loads, since Jest must know at once whether to skip the suite. Where
 * the tests do run, the jar is therefore defined, and the cast below holds.
 */
const jar = findFirestoreEmulator();

/**
 * Jest calls this body even for a skipped suite, to collect the tests. Whatever needs the emulator
 * therefore belongs in the hooks and tests.
 */
const tests = () => {
  let emulator: Emulator;
  let environment: RulesTestEnvironment;

  beforeAll(async () => {
    setLogLevel('silent');
    emulator = await startFirestoreEmulator(jar as string);
    const rules = readFileSync(join(__dirname, 'firestore.rules'), 'utf8');
    const { host, port } = emulator;
    environment = await initializeTestEnvironment({ projectId, firestore: { host, port, rules } });
  });

  afterAll(async () => {
    // If the start has failed, there is no environment or emulator yet, hence the question marks.
    await environment?.cleanup();
    emulator?.stop();
  });

  describe('rules', () => {
    const documents = [
      'survey/anna/submissions/1',
      'settings/anna',
      'workout/anna',
      'builderWorkout/anna',
      'progress/anna',
      'inAppReviewData/anna',
    ];

    test.each(documents)('%s belongs to its user alone', async path => {
      const at = (context: RulesTestContext) => doc(context.firestore() as never, `flavors/varno/${path}`);
      const own = at(environment.authenticatedContext('anna'));
      // The owner writes first and deletes last, so the others are refused a document that exists,
      // and nothing is left behind for the next path.
      await assertSucceeds(setDoc(own, { a: 1 }));
      await assertSucceeds(getDoc(own));
      for (const other of [environment.authenticatedContext('ben'), environment.unauthenticatedContext()]) {
        await assertFails(getDoc(at(other)));
        await assertFails(setDoc(at(other), { a: 2 }));
        await assertFails(deleteDoc(at(other)));
      }
      await assertSucceeds(deleteDoc(own));
    });

    test('nobody can look through the documents of others', async () => {
      for (const context of [environment.authenticatedContext('ben'), environment.unauthenticatedContext()]) {
        for (const path of ['flavors', 'flavors/varno/settings', 'flavors/varno/survey/anna/submissions']) {
          const documents = collection(context.firestore() as never, path);
          await assertFails(getDocs(documents));
          // Even a query that asks only for ben's own documents is refused, not just the open
          // listing.
          await assertFails(getDocs(query(documents, where('metadata.userUid', '==', 'ben'))));
        }
      }
    });

    test('nothing lies outside the known documents', async () => {
      const firestore = environment.authenticatedContext('anna').firestore();
      // In turn: an unknown collection at the top, the flavor's document itself, an unknown
      // collection within a flavor, a level below a known document, and an unknown flavor.
      for (const path of [
        'users/anna',
        'flavors/varno',
        'flavors/varno/notes/anna',
        'flavors/varno/settings/anna/more/1',
        'flavors/golf/settings/anna',
      ]) {
        await assertFails(setDoc(doc(firestore as never, path), { a: 1 }));
      }
    });
  });

  describe('documents', () => {
    const path = 'flavors/varno/settings/anna';
    const patience = { read: 60_000, write: 60_000 };
    /** However busy the machine is, only a server that is paused is silent. */
    const grace = { ...patience };
    let documents: FirebaseDocuments;
    let close: (() => Promise<void>) | undefined;

    // Halts the server and sets the waiting times to 0, so that reads and writes don't wait a
    // minute for an answer. FirebaseDocuments holds this same grace object, so it must be changed
    // in place, not replaced. The finally block wakes the server even after a failed expectation;
    // otherwise the later tests would face a silent one.
    const withoutReception = async (work: () => Promise<void>) => {
      emulator.pause();
      Object.assign(grace, { read: 0, write: 0 });
      try {
        await work();
      } finally {
        Object.assign(grace, patience);
        emulator.resume();
      }
    };

    beforeAll(async () => {
      Object.assign(process.env, emulatorSettings);
      const firebase = await import('../src/platform/cloud/firebase');
      // Must come before the database is first used. The mock token makes the rules see anna
      // without a real sign-in.
      connectFirestoreEmulator(firebase.database, emulator.host, emulator.port, { mockUserToken: { sub: 'anna' } });
      documents = new FirebaseDocuments(async () => firebase, grace);
      close = () => terminate(firebase.database);
    });

    afterAll(() => close?.());

    test('are replaced whole, listed in the order of their ids, and deleted', async () => {
      await documents.set(path, { isDark: true, language: 'de_DE' });
      // The language from the first write is gone because set doesn't merge, and a field that is
      // undefined doesn't make the write fail.
      await documents.set(path, { isDark: false, nothing: undefined });
      expect(await documents.get(path)).toEqual({ isDark: false });
      await documents.delete(path);
      expect(await documents.get(path)).toBeUndefined();

      const submissions = 'flavors/varno/survey/anna/submissions';
      // Written as 3, 1, 2 to show that the order comes from the ids. The three stay in place: the
      // test without reception counts on finding them.
      for (const id of [3, 1, 2]) await documents.set(`${submissions}/${id}`, { id });
      expect([...(await documents.list(submissions)).keys()]).toEqual(['1', '2', '3']);
    });

    test("another user's documents are refused", async () => {
      await expect(documents.get('flavors/varno/settings/ben')).rejects.toMatchObject({ code: 'permission-denied' });
      await expect(documents.set('flavors/varno/settings/ben', {})).rejects.toMatchObject({
        code: 'permission-denied',
      });
    });

    test('without reception work goes on, and the server gets everything afterwards', async () => {
      const missing = 'flavors/varno/progress/anna';
      await documents.set(path, { volume: 1 });
      expect(await documents.get(missing)).toBeUndefined();
      // Listens before reception is lost, since the refusal arrives only once the server is back.
      const refused = new Promise(resolve => {
        documents.onLateRefusal = resolve;
      });

      await withoutReception(async () => {
        await documents.set(path, { volume: 2 });
        // Resolves although the rules forbid it, because nobody is there to refuse. The refusal
        // follows through onLateRefusal, with this path.
        await documents.set('flavors/varno/settings/ben', {});
        expect(await documents.get(path)).toEqual({ volume: 2 });
        expect(await documents.get(missing)).toBeUndefined();
        expect((await documents.list('flavors/varno/survey/anna/submissions')).size).toBe(3);
      });

      await documents.waitForPendingWrites();
      expect(await refused).toBe('flavors/varno/settings/ben');
      // Read through another client, so the answer comes from the server and not from the cache
      // under test.
      const stored = await getDoc(doc(environment.authenticatedContext('anna').firestore() as never, path));
      expect(stored.data()).toEqual({ volume: 2 });
    });

    test('whoever signs in after a time without reception gets what other devices have written meanwhile', async () => {
      const submissions = 'flavors/varno/survey/anna/submissions';
      await documents.set(`${submissions}/1`, {});
      const elsewhere = environment.authenticatedContext('anna').firestore();
      // Document 4 is written behind the back of the app's client, which has listed this
      // collection before and could answer from an outdated cache.
      await setDoc(doc(elsewhere as never, `${submissions}/4`), {});
      await withoutReception(() => documents.set(path, {}));
      documents.forgetUser();
      // Only asks that 4 is among them, since the submissions of the earlier tests are still
      // there.
      expect([...(await documents.list(submissions)).keys()]).toContain('4');
    });

    test('the app works on without reception, and takes over what other devices write', async () => {
      // Imported here, after beforeAll has put the emulator's settings into the environment.
      const { buildWorkout, startApp, submitSurvey, train } = await import('../src/testing/startApp');
      const accounts = new FakeAuthentication();
      const provider = new FakeProviderSignIn();
      const app = startApp(new FakeDevice(), {
        documents,
        accounts: { cloud: accounts, google: provider, apple: provider, provider: 'google' },
      });
      // Waits for exactly this number; if the count jumped past it, the test would run into Jest's
      // time limit.
      const hasTrained = (times: number) => when(() => app.progressionStore.workoutsCompleted === times);
      const enter = async () => {
        // The uid must match the mock token's "sub", as the rules compare the path with the token
        // and know nothing of the fake accounts.
        accounts.change({ uid: 'anna' });
        await when(() => app.userStore.isAuthenticated);
      };
      // Removes what the earlier tests stored for anna, so that the app starts without progress
      // and the count begins at 0.
      await environment.clearFirestore();
      await enter();

      await withoutReception(async () => {
        await submitSurvey(app, 10);
        train(app);
        await hasTrained(1);
        await buildWorkout(app, 'arms');
      });
      // The progress must have reached the server before another device builds on it: without a
      // stored document, undefined + 1 would give NaN.
      await documents.waitForPendingWrites();

      const elsewhere = doc(
        environment.authenticatedContext('anna').firestore() as never,
        'flavors/varno/progress/anna',
      );
      // Plays a second device that adds one workout, so 1 becomes 2. setDoc replaces the whole
      // document, so the other stored fields are spread back in.
      const trainElsewhere = async () => {
        const stored = (await getDoc(elsewhere)).data();
        const progress = { ...stored?.progress, workoutsCompleted: stored?.progress.workoutsCompleted + 1 };
        await setDoc(elsewhere, { ...stored, progress, metadata: { lastWrite: Date.now() } });
      };
      await trainElsewhere();
      // The app is still signed in and takes over the new count without doing anything itself.
      await hasTrained(2);

      // Signed out, the app misses the third workout: the server now has 3, the device still 2.
      // Signing in without reception must show 2, and 3 once the server answers again.
      accounts.change(null);
      await trainElsewhere();
      await withoutReception(async () => {
        await enter();
        // Until the server answers, the app goes by what the device knows.
        expect(app.progressionStore.workoutsCompleted).toBe(2);
      });
      await hasTrained(3);
    });
  });
};

describeWhere(
  jar !== undefined,
  'the cloud database',
  tests,
  'the Firestore emulator of the Google Cloud CLI, and Java',
);
