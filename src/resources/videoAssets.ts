/** What the bundler hands out for a film: a number on phones, an address in the browser. */
type Video = number | string;

export interface VideoAssets {
  readonly intro: Video;
}

export const videoAssetsVarnoDe: VideoAssets = { intro: require('./assets/videos/varno/intro_de.mp4') };
export const videoAssetsVarnoEn: VideoAssets = { intro: require('./assets/videos/varno/intro_en.mp4') };
export const videoAssetsQuellinDe = videoAssetsVarnoDe;
export const videoAssetsQuellinEn = videoAssetsVarnoEn;
