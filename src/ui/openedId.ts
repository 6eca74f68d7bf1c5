/** Marks what led on from a page: whoever comes back goes on from there. */
export const openedId = 'opened';
