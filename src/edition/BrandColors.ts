import type { BuildFlavor } from './EnvironmentService';

export const BrandColors: Record<BuildFlavor, string> = {
  varno: '#EC5A5A',
  quellin: '#EE7151',
};
