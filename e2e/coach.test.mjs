import assert from 'node:assert/strict';
import { test } from 'node:test';
import { checkAccessibility } from './checkAccessibility.mjs';
import { openApp, signIn } from './openApp.mjs';

test('the coach explains a question and a workout; without a network, what was seen before', async () => {
  const { page, close } = await openApp();
  const press = (name, role = 'button') => page.getByRole(role, { name, exact: true }).first().click();
  const dialog = page.getByRole('dialog', { name: 'Trainer Ruvo explains' }).last();
  const seesFilm = async () => {
    const film = await dialog.locator('video').elementHandle();
    await page.waitForFunction(video => video.currentTime > 0.5, film);
  };
  const closeFilm = () => dialog.getByRole('button', { name: 'close' }).last().click();
  try {
    await signIn(page);
    await press('Start now');
    await press('continue');
    for (const group of await page.getByRole('radiogroup').all()) await group.getByRole('radio').first().click();
    await press('next');
    await page.getByRole('radio', { name: 'Yes' }).focus();
    await page.keyboard.press('ArrowRight');
    await page.getByRole('radio', { name: 'No', checked: true }).waitFor();
    await press('next');
    await press('Trainer Ruvo explains: Age');
    await seesFilm();
    await closeFilm();
    await press('back');

    await press('Workouts', 'tab');
    await page
      .getByRole('main')
      .getByRole('button', { name: /minutes/i })
      .first()
      .click();
    await press('Trainer Ruvo explains: What is RPE?');
    await seesFilm();
    await checkAccessibility(page, 'guide');
    await closeFilm();
    assert.deepEqual(page.problems, []);

    await page.context().setOffline(true);
    await press('Trainer Ruvo explains: What is RPE?');
    await seesFilm();
    await closeFilm();
    await press('Menu', 'tab');
    await page.getByRole('button', { name: /how to train with/i }).click();
    await page.getByRole('button', { name: 'RPE: Example 1' }).click();
    await dialog.getByText('No connection.').waitFor();
  } finally {
    await close();
  }
});
