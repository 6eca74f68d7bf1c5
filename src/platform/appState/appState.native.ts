import { AppState } from 'react-native';

/** A phone that shows a call or its switcher has left the app already: it counts as the background. */
export const appState = {
  onBackground: (listener: () => void) => onActiveChange(isActive => !isActive && listener()),
  onForeground: (listener: () => void) => onActiveChange(isActive => isActive && listener()),
};

function onActiveChange(listener: (isActive: boolean) => void) {
  let wasActive = AppState.currentState === 'active';
  const subscription = AppState.addEventListener('change', state => {
    const isActive = state === 'active';
    if (isActive === wasActive) return;
    wasActive = isActive;
    listener(isActive);
  });
  return () => subscription.remove();
}
