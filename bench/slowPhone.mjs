import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { openApp, signIn } from '../e2e/openApp.mjs';
import { buildWeb } from '../scripts/buildWeb.mjs';
import { findChromium } from '../scripts/findChromium.mjs';
import { root } from '../scripts/install.mjs';

const slowdown = 4;
/** A screen draws sixty times a second: what takes half as long again comes late. */
const lateAfter = 25;
/** A user looks at the first page for so long, in milliseconds, while the app rehearses the others. */
const firstLook = 2500;

/** The app, signed in, in a browser whose processor can be slowed. Takes the last build, or makes one. */
export async function openOnSlowPhone() {
  process.env.CHROMIUM_PATH ??= findChromium();
  if (!existsSync(join(root, 'dist/web-varno/index.html'))) buildWeb('varno');
  const { page, close } = await openApp({ reducedMotion: 'no-preference' });
  await signIn(page);
  await page.waitForTimeout(firstLook);
  const browser = await page.context().newCDPSession(page);

  async function slowly(act) {
    await browser.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    const result = await act();
    await browser.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    return result;
  }

  /** What the user sees while something happens: how many frames, the share of late ones, the longest. */
  const watchFrames = act =>
    slowly(async () => {
      await page.evaluate(() => {
        window.times = [];
        window.watch = requestAnimationFrame(function note(now) {
          window.times.push(now);
          window.watch = requestAnimationFrame(note);
        });
      });
      await act();
      const times = await page.evaluate(() => {
        cancelAnimationFrame(window.watch);
        return window.times;
      });
      const frames = times.slice(1).map((time, index) => time - times[index]);
      const late = frames.filter(time => time > lateAfter).length;
      const share = ((100 * late) / frames.length).toFixed(1);
      return `${share} % of ${frames.length} frames late, the longest ${Math.round(Math.max(...frames))} ms`;
    });

  return { page, browser, slowly, watchFrames, close };
}

export const report = (what, result) => console.log(`${what.padEnd(40)}${result}`);
