// How a training session feels on a slow phone: the share of frames that come late while the user moves on from
// exercise to exercise. The processor is slowed four times. Build the app first: `node scripts/build.mjs`.
// Run with `node bench/session.mjs`; aim: at most 5 % late frames.
import { openApp, signIn } from '../e2e/openApp.mjs';

const slowdown = 4;
const exercises = 12;

const { page, context, close } = await openApp({ reducedMotion: 'no-preference' });
await signIn(page);
await page.getByRole('dialog').waitFor();
await page.keyboard.press('Escape');
await page.getByRole('tab', { name: 'Workouts' }).click();
await page.getByText('Ame', { exact: true }).click();
await page.getByRole('button', { name: /start workout/i }).click();
await page.getByRole('button', { name: /^ready/i }).click();
await page.waitForTimeout(1500);

const browser = await context.newCDPSession(page);
await browser.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
await page.evaluate(() => {
  window.times = [];
  requestAnimationFrame(function note(now) {
    window.times.push(now);
    requestAnimationFrame(note);
  });
});
for (let exercise = 0; exercise < exercises; exercise++) {
  await page.getByRole('button', { name: /next exercise/i }).click();
  await page.waitForTimeout(1200);
}
const frames = await page.evaluate(() => window.times.slice(1).map((time, index) => time - window.times[index]));
const late = frames.filter(time => time > 25).length;
console.log(`late frames: ${((100 * late) / frames.length).toFixed(1)} % of ${frames.length}`);
console.log(`longest: ${Math.round(Math.max(...frames))} ms`);
await close();
