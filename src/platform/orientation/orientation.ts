/** Few browsers let a page turn the screen. In a desktop's window the page's own frame turns instead. */
export const orientation = {
  lockPortrait: () => turn('portrait'),
  lockLandscape: () => turn('landscape'),
};

function turn(orientation: 'portrait' | 'landscape') {
  if (typeof document === 'undefined') return;
  document.documentElement.dataset.orientation = orientation;
  lock();
  // The page may be on its way there, and only then has the right to turn the screen.
  document.onfullscreenchange = lock;
}

function lock() {
  // TypeScript leaves `lock` out, since Safari has none.
  const screenOrientation: { lock?(orientation: string): Promise<void> } | undefined = window.screen.orientation;
  screenOrientation?.lock?.(document.documentElement.dataset.orientation ?? 'any').catch(() => {});
}
