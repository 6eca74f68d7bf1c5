import { execFile } from 'node:child_process';
import { join } from 'node:path';
import { promisify } from 'node:util';
import vm from 'node:vm';
import { root } from '../scripts/install.mjs';

const compilers = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' };

/** Phones run bytecode: fails unless their engine's compiler understands the whole script. */
export async function compile(bundle) {
  const compiler = join(root, 'node_modules/hermes-compiler/hermesc', compilers[process.platform]);
  await promisify(execFile)(compiler, ['-O0', '-emit-binary', '-w', '-out', `${bundle}.hbc`, bundle]);
}

/** A place for a script, with the functions that the phones' engine has. */
export function createEngine() {
  const context = vm.createContext();
  for (const [owner, names] of Object.entries(missing)) {
    for (const name of names) vm.runInContext(`delete ${owner}.${name}`, context);
  }
  return context;
}

/** What Node knows beyond the phones' engine. */
const missing = {
  Array: ['fromAsync'],
  'Array.prototype': ['toSorted'],
  Map: ['groupBy'],
  Object: ['groupBy'],
  Promise: ['try', 'withResolvers'],
  'Set.prototype': [
    ...['union', 'intersection', 'difference', 'symmetricDifference'],
    ...['isSubsetOf', 'isSupersetOf', 'isDisjointFrom'],
  ],
  'Object.getPrototypeOf(Object.getPrototypeOf([].values()))': [
    ...['map', 'filter', 'take', 'drop', 'flatMap'],
    ...['reduce', 'toArray', 'forEach', 'some', 'every', 'find'],
  ],
};
