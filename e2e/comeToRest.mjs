/** Waits until nothing has moved for thirty frames: half a second, and longer on a busy machine. */
export const comeToRest = page =>
  page.evaluate(async () => {
    const measure = () =>
      [...document.querySelectorAll('[role]')]
        .flatMap(element => Object.values(element.getBoundingClientRect().toJSON()))
        .join();
    for (let before, still = 0; still < 30; ) {
      await new Promise(requestAnimationFrame);
      const now = measure();
      still = now === before ? still + 1 : 0;
      before = now;
    }
  });
