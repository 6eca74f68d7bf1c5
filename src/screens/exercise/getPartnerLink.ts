import type { Exercise } from '../../model/Exercise';

// The bundler writes the value in where its full name stands.
const host = process.env.EXPO_PUBLIC_PARTNER_LINK_HOST;

/** Where our partner analyses the exercise's movement. Few exercises have such a page, and so do only builds with a partner. */
export const getPartnerLink = ({ partnerLinkCode }: Exercise) =>
  host && partnerLinkCode ? `https://${host}/${partnerLinkCode}` : undefined;
