import type { BuildFlavor } from '../../edition/EnvironmentService';

interface Size {
  width: number;
  height: number;
}

interface Arrangement {
  /** As wide as the screen at least. */
  picture: { top: number; height: number };
  /** What stays free below the words. */
  bottom: number;
}

/** From the logo to the button, with some air. */
export const wordsHeight = 300;

/** Where the picture and the words lie, so that the picture's figure is seen on every screen. */
export function arrangeLogin(flavor: BuildFlavor, { width, height }: Size): Arrangement {
  return arrangements[flavor](height, Math.max(height, (width * 16) / 9));
}

const arrangements: Record<BuildFlavor, (screen: number, picture: number) => Arrangement> = {
  /** The fighter stands above the words. On a low screen she moves up, and they move down. */
  varno(screen, picture) {
    const head = 0.165 * picture;
    const foot = 0.4 * picture;
    const bottom = limit(screen - wordsHeight - (foot - head), 20, 160);
    const centred = (screen - picture) / 2;
    const top = Math.min(Math.max(centred, -head), screen - bottom - wordsHeight - foot);
    return { picture: { top, height: picture }, bottom };
  },
  /** The server stands below them, on the lower edge. */
  quellin: (screen, picture) => ({
    picture: { top: screen - picture, height: picture },
    bottom: limit(screen - wordsHeight, 20, Math.max(225, 0.255 * picture)),
  }),
};

const limit = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);
