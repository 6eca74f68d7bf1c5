// Builds both editions for the browser and tries whether their native projects can be generated.
import { buildWeb } from './buildWeb.mjs';
import { installPackages } from './install.mjs';
import { tryHosts } from './tryHosts.mjs';

const flavors = ['varno', 'quellin'];

await installPackages();
for (const flavor of flavors) buildWeb(flavor);
for (const flavor of flavors) {
  for (const hasCloud of [false, true]) await tryHosts(flavor, { hasCloud });
}
console.log('\nBuilt both editions into dist/.');
