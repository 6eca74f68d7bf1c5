import assert from 'node:assert/strict';
import { createRequire } from 'node:module';

const axe = createRequire(import.meta.url).resolve('axe-core/axe.min.js');

/** Nothing that axe objects to, and nothing focusable that a screen reader would only call "button". */
export async function checkAccessibility(page, screen) {
  if (!(await page.evaluate(() => 'axe' in window))) await page.addScriptTag({ path: axe });
  const faults = await page.evaluate(async () => {
    const { violations } = await window.axe.run(document, { resultTypes: ['violations'] });
    window.axe.setup(document);
    const nameless = [
      ...document.querySelectorAll('a[href], button, input, textarea, select, [tabindex]:not([tabindex="-1"])'),
    ]
      .filter(element => window.axe.commons.dom.isVisibleToScreenReaders(element))
      .filter(element => !/[\p{L}\p{N}]/u.test(window.axe.commons.text.accessibleText(element)));
    window.axe.teardown();
    return [
      ...violations.map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html.slice(0, 160)).join(' | ')}`),
      ...nameless.map(element => `without a name: ${element.outerHTML.slice(0, 160)}`),
    ];
  });
  assert.deepEqual(faults, [], screen);
}
