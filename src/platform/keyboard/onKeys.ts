type Actions = Record<string, (() => void) | undefined>;

/** Lets keys do something, by the browser's names for them. A control that has the focus is pressed by its own keys. */
export function onKeys(actions: Actions) {
  if (typeof window === 'undefined') return () => {};
  const press = (event: KeyboardEvent) => {
    const action = actions[event.key];
    const { altKey, ctrlKey, metaKey, repeat, defaultPrevented } = event;
    if (!action || altKey || ctrlKey || metaKey || repeat || defaultPrevented || belongsToControl(event)) return;
    event.preventDefault();
    action();
  };
  window.addEventListener('keydown', press);
  return () => window.removeEventListener('keydown', press);
}

const belongsToControl = ({ key, target }: KeyboardEvent) =>
  (key === 'Enter' || key === ' ') && target instanceof Element && target.closest('button, a, input') !== null;
