/** In a browser, nothing below it takes the focus or is read out. */
export const getTopmostDialog = () => [...document.querySelectorAll<HTMLDialogElement>('dialog[open]')].at(-1);
