// How a full-screen dialog opens on a phone four times slower than this desk. Run with `node bench/dialog.mjs`.
import { openOnSlowPhone, report } from './slowPhone.mjs';

const { page, watchFrames, close } = await openOnSlowPhone();
await page.getByRole('tab', { name: 'Menu' }).click();
await page.waitForTimeout(1000);
for (const round of ['first time', 'again']) {
  const frames = await watchFrames(async () => {
    await page.getByRole('button', { name: 'Settings' }).click();
    await page.waitForTimeout(700);
  });
  report(`Settings, ${round}`, frames);
  await page.keyboard.press('Escape');
  await page.waitForTimeout(500);
}
await close();
