import { cloudSettings } from '../cloud/cloudSettings';
import type { FileStorage } from '../FileStorage';

export const fileStorage: FileStorage = {
  async getDownloadUrl(path) {
    if (!cloudSettings) throw new Error('This build has no cloud project, and so no file storage.');
    const { getDownloadURL, ref, storage } = await import('../cloud/firebase');
    return getDownloadURL(ref(storage, path));
  },
};
