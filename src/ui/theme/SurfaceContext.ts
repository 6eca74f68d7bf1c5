import { createContext } from 'react';

/**
 * The colour that the nearest surface (screen, card, dialog, bar) puts under its texts, so that accent-coloured ones
 * can keep their distance from it. Unknown over a picture: there every colour stays as it is.
 */
export const SurfaceContext = createContext<string | undefined>(undefined);
