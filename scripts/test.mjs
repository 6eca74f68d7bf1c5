// npm test: lint, types, logic, screens, and the app driven in a real browser.
import { installPackages } from './install.mjs';

installPackages();
const { run, runTool } = await import('./run.mjs');

runTool('Lint', '@biomejs/biome/bin/biome', ['check', '.']);
runTool('Types', 'typescript/bin/tsc', ['--noEmit']);
runTool('Logic and screens', 'jest/bin/jest.js', []);
run('In the browser', process.execPath, ['e2e/run.mjs']);
