/** A browser has no splash screen. */
export const splash = {
  hide: () => {},
};
