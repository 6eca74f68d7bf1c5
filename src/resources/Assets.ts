import type { BuildFlavor } from '../edition/EnvironmentService';
import type { SupportedLanguage } from '../edition/languages';
import type { ImageAssets } from './imageAssetsVarno';
import {
  type VideoAssets,
  videoAssetsQuellinDe,
  videoAssetsQuellinEn,
  videoAssetsVarnoDe,
  videoAssetsVarnoEn,
} from './videoAssets';

// The bundler leaves out the other edition's pictures only where the condition is written out like this.
const assets: Record<BuildFlavor, ImageAssets> = {
  varno: process.env.EXPO_PUBLIC_FLAVOR === 'quellin' ? undefined : require('./imageAssetsVarno').imageAssetsVarno,
  quellin: process.env.EXPO_PUBLIC_FLAVOR === 'varno' ? undefined : require('./imageAssetsQuellin').imageAssetsQuellin,
};

const localizedAssets: Record<SupportedLanguage, Record<BuildFlavor, VideoAssets>> = {
  en_GB: { varno: videoAssetsVarnoEn, quellin: videoAssetsQuellinEn },
  de_DE: { varno: videoAssetsVarnoDe, quellin: videoAssetsQuellinDe },
  es_ES: { varno: videoAssetsVarnoEn, quellin: videoAssetsQuellinEn },
  pt_PT: { varno: videoAssetsVarnoEn, quellin: videoAssetsQuellinEn },
};

/** The pictures and films that ship with the app. A build holds those of its own edition. */
export const Assets = {
  image: (flavor: BuildFlavor) => assets[flavor],
  video: (flavor: BuildFlavor, language: SupportedLanguage) => localizedAssets[language][flavor],
};
