import { useLayoutEffect, useRef } from 'react';
import { longestDoubleTap } from './longestDoubleTap';

let lastTap = Number.NEGATIVE_INFINITY;
const rememberTap = () => {
  lastTap = performance.now();
};
window.addEventListener('click', rememberTap, true);

/** Takes the taps of its surroundings if a tap has brought them to light. They scroll and slide all the same. */
export const TapBarrier = () => {
  const barrier = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    const surroundings = barrier.current?.parentElement;
    if (!surroundings || performance.now() - lastTap > longestDoubleTap) return;
    surroundings.addEventListener('click', swallow, true);
    surroundings.addEventListener('mousedown', keepFocus, true);
    return () => {
      surroundings.removeEventListener('click', swallow, true);
      surroundings.removeEventListener('mousedown', keepFocus, true);
    };
  }, []);

  return <div ref={barrier} data-testid="tap-barrier" hidden />;
};

function swallow(event: MouseEvent) {
  // The keyboard's come without one: whoever chose a button with it means that button.
  if (event.detail === 0) return;
  event.preventDefault();
  event.stopPropagation();
}

/** Else a tap on a text field would bring up the keyboard. */
const keepFocus = (event: MouseEvent) => event.preventDefault();
