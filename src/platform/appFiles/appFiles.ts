/** Files that come with the app rather than from the cloud. */
export const appFiles = {
  /** Where the app's own server has the films, seen from the page. A phone has no such server. */
  mediaFolder: 'media' as string | undefined,
  /** The address of what the bundler hands out for a shipped picture. */
  addressOf: (picture: unknown) => String(picture),
};
