/** Browsers mix a page's sounds with other music by themselves. */
export function configureAudioSession() {}
