/** A page has no system bars of its own to hide. */
export const fullscreen = {
  enableFullscreen() {},
  disableFullscreen() {},
};
