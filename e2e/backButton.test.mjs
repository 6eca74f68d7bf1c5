import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openApp, signIn } from './openApp.mjs';

const press = (page, tab) => page.getByRole('tab', { name: tab }).click();
const isOn = (page, tab) => page.getByRole('tab', { name: tab, selected: true }).waitFor();

test('Back leads through the app page by page, also after a reload, and then to the site before it', async () => {
  const { page, close } = await openApp({ flavor: 'quellin' });
  const app = page.url();
  const siteBefore = 'data:,another site';
  try {
    await page.goto(siteBefore);
    await page.goto(app);
    await signIn(page);
    for (const tab of ['Menu', 'Workouts', 'Builder', 'Menu', 'Workouts']) await press(page, tab);
    await page.goBack();
    await isOn(page, 'Menu');
    await page.goForward();
    await isOn(page, 'Menu');
    for (const tab of ['Builder', 'Workouts', 'Menu']) {
      await page.goBack();
      await isOn(page, tab);
    }

    // Its own way back starts anew then, in the middle of the browser's.
    await page.reload();
    for (const tab of ['Workouts', 'Menu']) await press(page, tab);
    for (const tab of ['Workouts', 'Brenzo']) {
      await page.goBack();
      await isOn(page, tab);
    }
    await page.reload();
    // It listens for the button only once it is drawn.
    await isOn(page, 'Brenzo');
    await page.goBack();
    await page.waitForURL(siteBefore);
  } finally {
    await close();
  }
});

test('in a fresh tab each press can be taken back, and then the page stays', async () => {
  const { page, close } = await openApp({ flavor: 'quellin' });
  try {
    const [tab] = await Promise.all([page.waitForEvent('popup'), page.evaluate(() => void window.open(location.href))]);
    await signIn(tab);
    await press(tab, 'Brenzo');
    await tab.getByRole('button', { name: 'Start now' }).press('Enter');
    await tab.getByRole('dialog').waitFor();
    // Most browsers pass over an entry of their history that comes without a press.
    assert.equal(await tab.evaluate(() => window.history.length), 1 + 3);

    await tab.goBack();
    await tab.getByRole('dialog').waitFor({ state: 'hidden' });
    await tab.goBack();
    // Firefox brings a page back at its first entry, but with the state of the one that it was left from.
    await tab.waitForFunction(() => window.history.state === null);

    await press(tab, 'Menu');
    await tab.goBack();
    await isOn(tab, 'Brenzo');
  } finally {
    await close();
  }
});
