import { Directory, File, Paths } from 'expo-file-system';
import type { FileCache } from '../FileCache';
import { shareWork } from './shareWork';

const directory = new Directory(Paths.cache, 'media');
const share = shareWork<string>();

export const fileCache: FileCache = {
  async find(filename) {
    const file = new File(directory, filename);
    return file.exists ? file.uri : undefined;
  },
  download: (url, filename) =>
    share(filename, async () => {
      // Shipped with the app: it is on the phone already.
      if (!url.startsWith('http')) return url;
      directory.create({ idempotent: true, intermediates: true });
      const part = new File(directory, `${filename}.part`);
      await File.downloadFileAsync(url, part, { idempotent: true });
      const file = new File(directory, filename);
      await part.move(file, { overwrite: true });
      return file.uri;
    }),
};
