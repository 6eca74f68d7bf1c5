// How a training session feels on a phone four times slower than this desk, while the user moves on from exercise to
// exercise. Aim: at most 5 % late frames. Run with `node bench/session.mjs`.
import { openOnSlowPhone, report } from './slowPhone.mjs';

const exercises = 12;
const { page, watchFrames, close } = await openOnSlowPhone();

await page.getByRole('tab', { name: 'Workouts' }).click();
await page.getByText('Ame', { exact: true }).click();
await page.getByRole('button', { name: /start workout/i }).click();
await page.getByRole('button', { name: /^ready/i }).click();
await page.waitForTimeout(1500);

const frames = await watchFrames(async () => {
  for (let exercise = 0; exercise < exercises; exercise++) {
    await page.getByRole('button', { name: /next exercise/i }).click();
    await page.waitForTimeout(1200);
  }
});
report('From exercise to exercise', frames);
await close();
