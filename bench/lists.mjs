// How the lists feel on a slow phone: the time from a press to the drawn page, and the share of frames that come late
// while the user flicks through. The processor is slowed four times. Aim: at most 5 % late frames.
// Run with `node bench/lists.mjs`, and with `--built` to measure the last build again.
import { openApp, signIn } from '../e2e/openApp.mjs';
import { buildWeb } from '../scripts/buildWeb.mjs';
import { findChromium } from '../scripts/findChromium.mjs';

const slowdown = 4;
const flicks = 8;

process.env.CHROMIUM_PATH ??= findChromium();
if (!process.argv.includes('--built')) buildWeb('varno');
const { page, close } = await openApp({ reducedMotion: 'no-preference' });
await signIn(page);
const browser = await page.context().newCDPSession(page);

async function slowly(measure) {
  await browser.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const result = await measure();
  await browser.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return result;
}

/** From the press until the browser has painted the wanted element. */
const timePress = (pressed, wanted) =>
  slowly(async () => {
    await page.evaluate(text => {
      window.drawn = new Promise(resolve => {
        const start = performance.now();
        const look = () => {
          const isThere = document.querySelector('[role="main"]')?.textContent.includes(text);
          if (isThere) requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
          else requestAnimationFrame(look);
        };
        addEventListener('click', look, { once: true, capture: true });
      });
    }, wanted);
    await pressed.click();
    return page.evaluate(() => window.drawn);
  });

/** Flicks down and up again, and counts the frames that took longer than one and a half. */
const countLateFrames = () =>
  slowly(async () => {
    await page.evaluate(() => {
      window.frameTimes = [];
      let last = performance.now();
      const note = now => {
        window.frameTimes.push(now - last);
        last = now;
        window.watch = requestAnimationFrame(note);
      };
      window.watch = requestAnimationFrame(note);
    });
    for (let flick = 0; flick < flicks; flick++) {
      await browser.send('Input.synthesizeScrollGesture', {
        x: 195,
        y: 450,
        yDistance: flick < flicks / 2 ? -1200 : 1200,
        speed: 2400,
        gestureSourceType: 'touch',
      });
    }
    const frames = await page.evaluate(() => {
      cancelAnimationFrame(window.watch);
      return window.frameTimes;
    });
    return { frames: frames.length, late: frames.filter(time => time > 25).length, longest: Math.max(...frames) };
  });

const report = (what, result) => console.log(`${what.padEnd(40)}${result}`);

for (const [tab, firstCard] of [
  ['Workouts', 'Ame'],
  ['Katas', 'Pinan Shodan'],
]) {
  const opened = await timePress(page.getByRole('tab', { name: tab }), firstCard);
  report(`${tab}: from the press to the page`, `${Math.round(opened)} ms`);
  await page.waitForTimeout(1000);
  const { frames, late, longest } = await countLateFrames();
  const share = ((100 * late) / frames).toFixed(1);
  report(`${tab}: late frames`, `${share} % of ${frames}, the longest ${Math.round(longest)} ms`);
}
const opened = await timePress(
  page
    .getByRole('main')
    .getByRole('button', { name: /minutes/i })
    .first(),
  'Exercises',
);
report('Card: from the press to the page', `${Math.round(opened)} ms`);
await close();
