/** In milliseconds. Browsers don't notice every break, and phones never tell. */
const PATIENCE = 10_000;

/** Calls once, as soon as it makes sense to try again what the line has just refused. */
export function whenLineReturns(tryAgain: () => void) {
  const goOn = () => {
    clearTimeout(alarm);
    globalThis.removeEventListener?.('online', goOn);
    tryAgain();
  };
  const alarm = setTimeout(goOn, PATIENCE);
  globalThis.addEventListener?.('online', goOn);
}
