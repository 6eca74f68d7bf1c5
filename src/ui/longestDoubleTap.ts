/** Between the two, in milliseconds. */
export const longestDoubleTap = 400;
