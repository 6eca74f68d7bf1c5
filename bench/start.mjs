// From the start of the scripts to the first screen, in a browser whose processor is slowed four times.
// Usage: node bench/start.mjs, after a browser build (npm test makes one).

import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { openApp } from '../e2e/openApp.mjs';
import { findChromium } from '../scripts/findChromium.mjs';
import { root } from '../scripts/install.mjs';

process.env.CHROMIUM_PATH = findChromium();
const runs = 7;

for (const flavor of ['varno', 'quellin']) {
  const { page, close } = await openApp({ flavor });
  const session = await page.context().newCDPSession(page);
  // Set once for the session: the reloads below all run at a quarter of the speed.
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const times = [];
  for (let run = 0; run < runs; run++) {
    await page.reload();
    await page.getByRole('button').waitFor();
    // The button can be in the document before the browser has noted its first paint. Without this
    // wait the entry could be missing, and reading its startTime would throw.
    await page.waitForFunction(() => performance.getEntriesByName('first-contentful-paint').length);
    times.push(
      await page.evaluate(() => {
        const [paint] = performance.getEntriesByName('first-contentful-paint');
        // Counts from the end of the first script's download, so the server's speed stays out of
        // it: a paint at 900 ms and a script that arrived at 300 ms give 600 ms.
        const [script] = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.js'));
        return paint.startTime - script.responseEnd;
      }),
    );
  }
  await close();

  const folder = join(root, `dist/web-${flavor}/_expo/static/js/web`);
  const sizes = readdirSync(folder).map(name => {
    const file = readFileSync(join(folder, name));
    const kilobytes = bytes => `${Math.round(bytes / 1024)} kB`;
    return `${name.split('-')[0]} ${kilobytes(file.length)} (${kilobytes(gzipSync(file).length)} packed)`;
  });
  // With seven runs, 7 >> 1 is 3, the fourth of the sorted times. The comparison is needed because
  // a bare sort() would put 1000 before 900.
  const [median] = times.sort((a, b) => a - b).slice(runs >> 1);
  console.log(`${flavor}: first screen ${Math.round(median)} ms after the script arrived; ${sizes.join(', ')}`);
}
