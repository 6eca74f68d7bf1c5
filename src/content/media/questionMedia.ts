import type { MediaEntry } from '../../model/MediaEntry';

export const questionMedia: Readonly<Record<string, MediaEntry>> = {};
