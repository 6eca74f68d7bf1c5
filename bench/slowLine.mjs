// What a new user waits for on a slow line (1.6 Mbit/s, 150 ms), in seconds from the first request: the sign-in, the first
// tab, and another one that is pressed at once. Run with `node bench/slowLine.mjs`, after a browser build (npm test makes
// one).
import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { chromium } from 'playwright-core';
import serveStatic from 'serve-static';
import { signIn } from '../e2e/openApp.mjs';
import { findChromium } from '../scripts/findChromium.mjs';
import { root } from '../scripts/install.mjs';
import { report } from './slowPhone.mjs';

const line = { offline: false, latency: 150, downloadThroughput: 1_600_000 / 8, uploadThroughput: 750_000 / 8 };
/** How long a user looks at the sign-in, in milliseconds. */
const looks = [0, 3000];

for (const flavor of ['varno', 'quellin']) {
  const server = await serveCompressed(join(root, 'dist', `web-${flavor}`));
  for (const look of looks) {
    const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH ?? findChromium() });
    const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-GB' });
    const session = await page.context().newCDPSession(page);
    await session.send('Network.emulateNetworkConditions', line);
    const start = Date.now();
    const seconds = () => ((Date.now() - start) / 1000).toFixed(1);

    await page.goto(`http://127.0.0.1:${server.address().port}`, { waitUntil: 'commit' });
    await page.getByRole('button').waitFor();
    const times = [`sign-in ${seconds()}`];
    await page.waitForTimeout(look);
    times.push(`pressed ${seconds()}`);
    await signIn(page);
    times.push(`first tab ${seconds()}`);
    await page.getByRole('tab', { name: 'Workouts' }).click();
    await page.getByRole('heading', { name: 'Train with' }).waitFor();
    times.push(`workouts ${seconds()}`);
    report(`${flavor}, signs in after ${look / 1000} s`, times.join(', '));
    await browser.close();
  }
  server.close();
}

/** As a real host does: scripts and the page packed, all else as it is. */
async function serveCompressed(folder) {
  const sendFile = serveStatic(folder);
  const server = createServer((request, response) => {
    const path = request.url === '/' ? '/index.html' : request.url;
    const [, extension] = /\.(js|html)$/.exec(path) ?? [];
    if (!extension) return sendFile(request, response, () => response.writeHead(404).end());
    const type = extension === 'js' ? 'text/javascript' : 'text/html';
    response.writeHead(200, { 'Content-Type': type, 'Content-Encoding': 'gzip' });
    response.end(gzipSync(readFileSync(join(folder, path))));
  });
  await new Promise(resolve => server.listen(0, '127.0.0.1', resolve));
  return server;
}
