// How the lists feel on a slow phone: the time from a press to the drawn page, and the share of frames that come late
// while the user flicks through. The processor is slowed four times. Build the app first: `node scripts/build.mjs`.
// Run with `node bench/lists.mjs`; aim: at most 5 % late frames.
import { openApp, signIn } from '../e2e/openApp.mjs';

const slowdown = 4;
const flicks = 8;

const { page, context, close } = await openApp();
await signIn(page);
const browser = await context.newCDPSession(page);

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
      window.frames_ = [];
      let last = performance.now();
      const note = now => {
        window.frames_.push(now - last);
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
      return window.frames_;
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
  report(
    `${tab}: late frames`,
    `${((100 * late) / frames).toFixed(1)} % of ${frames}, longest ${Math.round(longest)} ms`,
  );
}
await close();
