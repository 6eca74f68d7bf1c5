import { type ChildProcess, spawn, spawnSync } from 'node:child_process';
import { existsSync, mkdtempSync, realpathSync, rmSync, writeFileSync } from 'node:fs';
import { type AddressInfo, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { delimiter, dirname, join } from 'node:path';

export const projectId = 'demo-movenza';
const host = '127.0.0.1';
const firebaseTools = 'firebase-tools@15.38.1';

/** The build's settings for the emulators; they stand before the app's own modules are loaded. */
export const emulatorSettings = { EXPO_PUBLIC_FIREBASE_PROJECT_ID: projectId, EXPO_PUBLIC_FIREBASE_API_KEY: 'any' };

export interface Emulator {
  host: string;
  port: number;
  /** Lets it fall silent, as a network without reception does. */
  pause(): void;
  resume(): void;
  stop(): void;
}

/** Jest keeps what a skipped file writes to the console to itself. */
export function describeWhere(isPossible: boolean, name: string, tests: () => void, missing: string) {
  if (!isPossible) process.stderr.write(`SKIPPED: ${name}. It needs ${missing}.\n`);
  (isPossible ? describe : describe.skip)(name, tests);
}

/** The Google Cloud CLI brings the database's emulator along, but not the Java that it runs on. */
export function findFirestoreEmulator() {
  const cli = (process.env.PATH ?? '')
    .split(delimiter)
    .map((folder: string) => join(folder, 'gcloud'))
    .find(existsSync);
  if (!cli || spawnSync('java', ['-version']).status !== 0) return undefined;
  const jar = 'platform/cloud-firestore-emulator/cloud-firestore-emulator.jar';
  const path = join(dirname(dirname(realpathSync(cli))), jar);
  return existsSync(path) ? path : undefined;
}

export async function startFirestoreEmulator(jar: string) {
  const port = await findFreePort();
  const main = 'com.google.cloud.datastore.emulator.firestore.CloudFirestore';
  const options = ['--host', host, '--port', String(port), '--project_id', projectId, '--single_project_mode'];
  return waitUntilUp(spawn('java', ['-cp', jar, main, ...options], { detached: true, stdio: 'ignore' }), port);
}

/** A large package, so it is used only where it has been fetched before. */
export const hasAuthEmulator = () =>
  spawnSync('npx', ['--yes', '--offline', firebaseTools, '--version'], { stdio: 'ignore' }).status === 0;

export const authEmulator = `the sign-in emulator, which "npx ${firebaseTools} --version" fetches`;

export async function startAuthEmulator() {
  const port = await findFreePort();
  const folder = mkdtempSync(join(tmpdir(), 'movenza-auth-'));
  writeFileSync(
    join(folder, 'firebase.json'),
    JSON.stringify({ emulators: { auth: { host, port }, ui: { enabled: false } } }),
  );
  const command = ['emulators:start', '--only', 'auth', '--project', projectId];
  const child = spawn('npx', ['--yes', '--offline', firebaseTools, ...command], {
    cwd: folder,
    detached: true,
    stdio: 'ignore',
  });
  child.on('exit', () => rmSync(folder, { recursive: true, force: true }));
  return waitUntilUp(child, port);
}

/** Signals go to the whole group: npx starts the emulator as a child of its own. */
async function waitUntilUp(child: ChildProcess, port: number): Promise<Emulator> {
  const signal = (name: NodeJS.Signals) => {
    if (child.exitCode === null) process.kill(-(child.pid as number), name);
  };
  process.once('exit', () => signal('SIGKILL'));
  while (!(await fetch(`http://${host}:${port}/`).catch(() => undefined))) {
    if (child.exitCode !== null) throw new Error(`The emulator ended with code ${child.exitCode}.`);
    await new Promise(resolve => setTimeout(resolve, 50));
  }
  return {
    host,
    port,
    pause: () => signal('SIGSTOP'),
    resume: () => signal('SIGCONT'),
    stop: () => signal('SIGTERM'),
  };
}

function findFreePort() {
  return new Promise<number>(resolve => {
    const probe = createServer().listen(0, host, () => {
      const { port } = probe.address() as AddressInfo;
      probe.close(() => resolve(port));
    });
  });
}
