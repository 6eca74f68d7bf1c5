/** Hides the bars of a phone's browser. In a desktop's window they disturb nobody. */
export const fullscreen = {
  enableFullscreen() {
    // Apple's phones let only films fill the screen.
    if (isHandheld()) document.documentElement.requestFullscreen?.().catch(() => {});
  },
  disableFullscreen() {
    if (typeof document !== 'undefined' && document.fullscreenElement) document.exitFullscreen().catch(() => {});
  },
};

const isHandheld = () => typeof window !== 'undefined' && window.matchMedia('(pointer: coarse)').matches;
