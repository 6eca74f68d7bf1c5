import { appFiles } from '../../platform/appFiles/appFiles';
import type { MediaEntry } from './MediaEntry';

/** Someone at ease, for phones that have no place to fetch films from: these two pictures ship with the app. */
export const placeholder: MediaEntry = {
  placeholders: [
    {
      filename: 'shipped.placeholder.jpg',
      url: appFiles.addressOf(require('../../../media/exercises/placeholder/placeholder_deg_0_placeholder.jpg')),
    },
  ],
  videos: [],
  thumbnail: {
    filename: 'shipped.placeholder_thumbnail.jpg',
    url: appFiles.addressOf(require('../../../media/exercises/placeholder/placeholder_thumbnail.jpg')),
  },
};
