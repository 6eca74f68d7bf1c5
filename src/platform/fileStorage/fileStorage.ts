import { appFiles } from '../appFiles/appFiles';
import { cloudSettings } from '../cloud/cloudSettings';
import type { FileStorage } from '../FileStorage';

export const fileStorage: FileStorage = {
  async getDownloadUrl(path) {
    if (!cloudSettings) return findBesideApp(path);
    const { getDownloadURL, ref, storage } = await import('../cloud/firebase');
    return getDownloadURL(ref(storage, path));
  },
};

/** Without a cloud project the app's own server may have the file. One that lacks it may answer with the app's page. */
async function findBesideApp(path: string) {
  const url = `${appFiles.mediaFolder}/${path}`;
  const response = appFiles.mediaFolder ? await fetch(url, { method: 'HEAD' }) : undefined;
  if (!response?.ok || response.headers.get('content-type')?.startsWith('text/html')) {
    throw new Error('This build has no file storage with this file.');
  }
  return url;
}
