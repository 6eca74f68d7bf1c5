// How the lists feel on a phone four times slower than this desk: the time from a press to the drawn page, and the
// frames that come late while the user flicks through. Aim: at most 5 %. Run with `node bench/lists.mjs`.
import { openOnSlowPhone, report } from './slowPhone.mjs';

const flicks = 8;
const { page, browser, slowly, watchFrames, close } = await openOnSlowPhone();

/** From the press until the browser has painted the wanted text. */
const timePress = (pressed, wanted) =>
  slowly(async () => {
    await page.evaluate(text => {
      window.drawn = new Promise(resolve => {
        let start;
        const look = () => {
          start ??= performance.now();
          const isThere = document.querySelector('[role="main"]')?.textContent.includes(text);
          if (isThere) requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
          else requestAnimationFrame(look);
        };
        addEventListener('click', look, { once: true, capture: true });
      });
    }, wanted);
    await pressed.click();
    return `${Math.round(await page.evaluate(() => window.drawn))} ms`;
  });

async function flickDownAndUp() {
  for (let flick = 0; flick < flicks; flick++) {
    await browser.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 450,
      yDistance: flick < flicks / 2 ? -1200 : 1200,
      speed: 2400,
      gestureSourceType: 'touch',
    });
  }
}

for (const [tab, firstCard] of [
  ['Workouts', 'Ame'],
  ['Katas', 'Pinan Shodan'],
]) {
  report(`${tab}: from the press to the page`, await timePress(page.getByRole('tab', { name: tab }), firstCard));
  await page.waitForTimeout(1000);
  report(`${tab}: flicking through`, await watchFrames(flickDownAndUp));
}
const card = page
  .getByRole('main')
  .getByRole('button', { name: /minutes/i })
  .first();
report('Card: from the press to the page', await timePress(card, 'Exercises'));
await close();
