const handlers: (() => boolean)[] = [];

/** The handler says whether it went back; else the browser leaves the page. The newest handler is asked first. */
export function onBackButton(handler: () => boolean) {
  if (typeof window === 'undefined') return () => {};
  if (handlers.length === 0) {
    addEntryToLeave();
    window.addEventListener('popstate', goBack);
  }
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
    if (handlers.length === 0) window.removeEventListener('popstate', goBack);
  };
}

/** The browser's back button leaves this entry of its history, and the page stays. */
const addEntryToLeave = () => window.history.pushState(null, '');

function goBack() {
  if (closeDialog() || handlers.toReversed().some(handler => handler())) addEntryToLeave();
  else leavePage();
}

let stay: ReturnType<typeof setTimeout>;

/** A page with nothing before it stays, and needs its entry for the next press. */
function leavePage() {
  window.history.back();
  clearTimeout(stay);
  stay = setTimeout(addEntryToLeave, 500);
}

/** As on a phone, the button closes an open dialog first, which is asked the way the Escape key asks it. */
function closeDialog() {
  const dialog = [...document.querySelectorAll('dialog[open]')].at(-1);
  dialog?.dispatchEvent(new Event('cancel', { cancelable: true }));
  return dialog !== undefined;
}
