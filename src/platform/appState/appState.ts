/** A page that is closed is hidden first, so nothing is missed then. */
export const appState = {
  onBackground: (listener: () => void) => onVisibilityChange('hidden', listener),
  onForeground: (listener: () => void) => onVisibilityChange('visible', listener),
};

function onVisibilityChange(state: DocumentVisibilityState, listener: () => void) {
  if (typeof document === 'undefined') return () => {};
  const listen = () => {
    if (document.visibilityState === state) listener();
  };
  document.addEventListener('visibilitychange', listen);
  return () => document.removeEventListener('visibilitychange', listen);
}
