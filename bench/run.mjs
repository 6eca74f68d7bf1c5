import { createRequire } from 'node:module';
import { transformSync } from '@swc/core';
import { chosenBenchmark } from './chosenBenchmark.mjs';

// Node reads the app's TypeScript through the compiler that the tests use: `node bench/run.mjs plan`.
// Users run the production halves of the libraries.
process.env.NODE_ENV = 'production';
const require = createRequire(import.meta.url);
const compiled = new Map();
require.extensions['.ts'] = (module, filename) => {
  if (!compiled.has(filename)) compiled.set(filename, compile(filename));
  module._compile(compiled.get(filename), filename);
};
require(`./${chosenBenchmark}.ts`);

function compile(filename) {
  const { code } = transformSync(require('node:fs').readFileSync(filename, 'utf8'), {
    filename,
    // As the app's bundler does: a field without a value is only a type.
    jsc: { parser: { syntax: 'typescript' }, target: 'es2022', transform: { useDefineForClassFields: false } },
    module: { type: 'commonjs' },
  });
  return code;
}
