import { partnerLinks } from '../../content/partnerLinks';
import type { Exercise } from '../../model/Exercise';

// The bundler writes the value in where its full name stands.
const host = process.env.EXPO_PUBLIC_PARTNER_LINK_HOST;

/** Where our partner analyses the exercise's movement. Few exercises have such a page, and so do only builds with a partner. */
export function getPartnerLink({ id }: Exercise) {
  const code = partnerLinks[id];
  return host && code ? `https://${host}/${code}` : undefined;
}
