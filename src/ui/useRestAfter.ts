import { useEffect, useLayoutEffect, useState } from 'react';

const longestDoubleTap = 400;

/** True for a moment after a full-screen page: a second tap on what closed it isn't meant for the page below. */
export function useRestAfter(fullscreen: boolean) {
  const [isResting, setResting] = useState(false);
  useLayoutEffect(() => {
    if (fullscreen) return () => setResting(true);
  }, [fullscreen]);
  useEffect(() => {
    if (!isResting) return;
    const alarm = setTimeout(() => setResting(false), longestDoubleTap);
    return () => clearTimeout(alarm);
  }, [isResting]);
  return isResting;
}
