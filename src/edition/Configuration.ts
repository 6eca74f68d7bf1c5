import type { BuildFlavor } from './EnvironmentService';

export interface EditionMetadata {
  name: string;
  shortName: string;
  assistantName: string;
  nameSize: number;
  tagline: string;
  taglineSize: number;
}

const editions: Record<BuildFlavor, EditionMetadata> = {
  varno: {
    name: 'Kestrove',
    shortName: 'Varno',
    assistantName: 'Yorimu',
    nameSize: 28,
    tagline: 'Stronger kicks. Better katas.',
    taglineSize: 13,
  },
  quellin: {
    name: 'Lobelle',
    shortName: 'Lobelle',
    assistantName: 'Brenzo',
    nameSize: 28,
    tagline: 'Own the court',
    taglineSize: 18,
  },
};

/** What each edition calls itself. */
export const Configuration = {
  metadata: (flavor: BuildFlavor) => editions[flavor],
};
