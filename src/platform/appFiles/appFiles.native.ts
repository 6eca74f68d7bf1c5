import { Image, type ImageRequireSource, type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL?: string };
}

/** While developing, the computer that the app's script comes from has the films too. */
const script = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL ?? '';
const [computer] = /^https?:\/\/[^/]+/.exec(script) ?? [];

export const appFiles = {
  mediaFolder: process.env.EXPO_PUBLIC_MEDIA_ADDRESS || (computer && `${computer}/media`),
  addressOf: (picture: unknown) => Image.resolveAssetSource(picture as ImageRequireSource).uri,
};
