import { arrangeLogin, wordsHeight } from './arrangeLogin';

/** Where the figures stand in their pictures, in parts of the height. */
const figures = { varno: [0.17, 0.395], quellin: [0.755, 0.965] } as const;

test.each([
  [360, 560],
  [360, 640],
  [390, 844],
  [430, 932],
  [430, 600],
  [768, 950],
  [820, 1100],
  [820, 1180],
])('at %i x %i the whole figure is seen, clear of the words', (width, height) => {
  for (const flavor of ['varno', 'quellin'] as const) {
    const { picture, bottom } = arrangeLogin(flavor, { width, height });
    const [head, foot] = figures[flavor].map(part => picture.top + part * picture.height) as [number, number];
    const words = height - bottom - wordsHeight;
    const [from, to] = flavor === 'varno' ? [0, words] : [height - bottom, height];
    expect(words).toBeGreaterThanOrEqual(0);
    expect(head).toBeGreaterThanOrEqual(from);
    expect(foot).toBeLessThanOrEqual(to);
  }
});
