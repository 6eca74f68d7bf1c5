import type { MediaTable } from '../../model/MediaEntry';

export const workoutMedia: MediaTable = {
  placeholder: {},
};
