/** Files that come with the app rather than from the cloud. */
export const appFiles = {
  /** Where the films are when no cloud has them. */
  mediaFolder: 'media' as string | undefined,
  /** The address of what the bundler hands out for a shipped picture. */
  addressOf: (picture: unknown) => String(picture),
};
