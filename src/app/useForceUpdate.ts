import { useReducer } from 'react';

/** Gives a function that draws the calling view again. */
export const useForceUpdate = (): (() => void) => useReducer((count: number) => count + 1, 0)[1];
