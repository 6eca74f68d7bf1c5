// Runs a benchmark in the phones' script engine, on this desk: `node bench/engine.mjs plan`.
// It is an older build of the engine, slower than a phone's: good for comparing, not for a phone's times.
import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import Module, { createRequire } from 'node:module';
import { join } from 'node:path';
import { transformSync } from '@swc/core';
import { root } from '../scripts/install.mjs';
import { chosenBenchmark } from './chosenBenchmark.mjs';

const folder = join(root, 'node_modules/.cache/engine');
const engine = join(folder, 'node_modules/hermes-engine-cli/linux64-bin');
// Installs the engine only if its folder is missing, under a prefix of its own and without saving
// it to a package.json.
if (!existsSync(engine)) {
  mkdirSync(folder, { recursive: true });
  execFileSync('npm', ['install', '--no-save', '--prefix', folder, 'hermes-engine-cli@0.12.0'], { stdio: 'inherit' });
}

// Node runs the benchmark once, to see which modules it takes.
const paths = new Map();
/**
 * Notes for each requiring file which request led to which file. The bundle's own require finds
 * modules through this table, so the hook must be in place before run.mjs is imported.
 */
const { _load } = Module;
Module._load = (request, parent, ...rest) => {
  const file = Module._resolveFilename(request, parent);
  if (parent?.filename) paths.set(parent.filename, { ...paths.get(parent.filename), [request]: file });
  return _load(request, parent, ...rest);
};
const sources = new Map();
/**
 * run.mjs hands over compiled code here, so what is kept is JavaScript, even for .ts files.
 */
const { _compile } = Module.prototype;
Module.prototype._compile = function compile(source, filename) {
  sources.set(filename, source);
  return _compile.call(this, source, filename);
};
/**
 * Keeps Node's own timings off the screen during the trial run; only the engine's are wanted.
 */
const { log } = console;
console.log = () => {};
await import('./run.mjs');
console.log = log;

const entry = createRequire(import.meta.url).resolve(`./${chosenBenchmark}.ts`);
// JSON files don't pass through _compile, so they are read here and turned into modules that
// export their content.
for (const file of [...paths.values()].flatMap(Object.values)) {
  if (file.endsWith('.json')) sources.set(file, `module.exports = ${readFileSync(file, 'utf8')}`);
}
/**
 * A small module system in one script. A module is entered in "made" before it runs, so modules
 * that require each other in a circle get the unfinished exports instead of looping for ever.
 * "made" is also require.cache: when the catalogue benchmark deletes entries there, the next load
 * evaluates those modules again.
 */
const bundle = `
var console = { log: print, warn: print, error: print }, performance = { now: function () { return Date.now() } };
var process = { env: { NODE_ENV: 'production' } }, global = globalThis, window = undefined;
// Newer than this engine.
Array.prototype.at = Array.prototype.at || function (index) { return this[index < 0 ? this.length + index : index]; };
var paths = ${JSON.stringify(Object.fromEntries(paths))}, made = {}, modules = {
${[...sources].map(([file, source]) => `${JSON.stringify(file)}: function (module, exports, require) {\n${source}\n}`).join(',\n')}
};
function load(file) {
  if (made[file]) return made[file].exports;
  var module = made[file] = { exports: {} };
  var require = function (request) { return load(paths[file][request]); };
  require.cache = made;
  modules[file](module, module.exports, require);
  return module.exports;
}
load(${JSON.stringify(entry)});
`;
// The old engine knows no classes.
const { code } = transformSync(bundle, {
  jsc: { target: 'es5', assumptions: { setPublicClassFields: true }, loose: true },
  isModule: false,
});
writeFileSync(join(folder, `${chosenBenchmark}.js`), code);
const bytecode = join(folder, `${chosenBenchmark}.hbc`);
// Compiled to bytecode beforehand, so that the run below doesn't spend time on parsing the source.
execFileSync(join(engine, 'hermes'), [
  '-O',
  '-w',
  '-emit-binary',
  '-out',
  bytecode,
  join(folder, `${chosenBenchmark}.js`),
]);
execFileSync(join(engine, 'hermes'), ['-b', bytecode], { stdio: 'inherit' });
