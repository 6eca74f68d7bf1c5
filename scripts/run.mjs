import { spawnSync } from 'node:child_process';
import { join } from 'node:path';
import { root } from './install.mjs';

/** No step takes nearly as long: one that does hangs. */
const longest = 20 * 60_000;

/** Runs a command to its end and stops everything when it fails. */
export function run(title, command, args, env = {}, cwd = root) {
  const started = Date.now();
  console.log(`\n— ${title}`);
  const { status, error } = spawnSync(command, args, {
    cwd,
    stdio: 'inherit',
    env: { ...process.env, ...env },
    timeout: longest,
    killSignal: 'SIGKILL',
  });
  if (error) console.error(error.message);
  if (status !== 0) {
    console.error(`\n${title}: failed.`);
    process.exit(status ?? 1);
  }
  console.log(`— ${title}: ${((Date.now() - started) / 1000).toFixed(1)} s`);
}

/** Runs a tool that came with the packages. */
export const runTool = (title, script, args, env, cwd) =>
  run(title, process.execPath, [join(root, 'node_modules', script), ...args], env, cwd);

/** Expo's commands, without a network and for one edition. */
export const runExpo = (title, flavor, args, env, cwd) => {
  const settings = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1', EXPO_PUBLIC_FLAVOR: flavor, ...env };
  runTool(title, 'expo/bin/cli', args, settings, cwd);
};
