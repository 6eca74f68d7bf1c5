import { Image, type ImageRequireSource } from 'react-native';

export const appFiles = {
  mediaFolder: undefined as string | undefined,
  addressOf: (picture: unknown) => Image.resolveAssetSource(picture as ImageRequireSource).uri,
};
