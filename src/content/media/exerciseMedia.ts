import type { MediaTable } from '../../model/MediaEntry';

export const exerciseMedia: MediaTable = {
  placeholder: { placeholders: [], videos: [] },
};
