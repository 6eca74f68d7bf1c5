import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import icons from './icons.json';

test("the browser's font was cut anew after the last change of the icons", () => {
  const font = readFileSync(join(__dirname, 'assets/fonts/MaterialIcons.ttf'));
  const sizes = font.readUInt32BE(font.indexOf('maxp') + 8);
  const glyphs = font.readUInt16BE(sizes + 4);
  // One more stands for whatever is missing.
  expect(glyphs).toBe(Object.keys(icons).length + 1);
});
