import assert from 'node:assert/strict';
import { createRequire } from 'node:module';

const axe = createRequire(import.meta.url).resolve('axe-core/axe.min.js');

/** Nothing that axe objects to, and nothing focusable that a screen reader would only call "button". */
export async function checkAccessibility(page, screen) {
  if (!(await page.evaluate(() => 'axe' in window))) await page.addScriptTag({ path: axe });
  const violations = await page.evaluate(async () => {
    const { violations } = await window.axe.run(document, { resultTypes: ['violations'] });
    return violations.map(({ id, nodes }) => `${id}: ${nodes.map(({ target }) => target.join(' ')).join(', ')}`);
  });
  const nameless = await page.evaluate(() =>
    [...document.querySelectorAll('a[href], button, input, textarea, select, [tabindex]:not([tabindex="-1"])')]
      .filter(element => element.getClientRects().length > 0)
      .filter(element => !/[\p{L}\p{N}]/u.test(window.axe.commons.text.accessibleText(element)))
      .map(element => `without a name: ${element.outerHTML.slice(0, 120)}`),
  );
  assert.deepEqual([...violations, ...nameless], [], screen);
}
