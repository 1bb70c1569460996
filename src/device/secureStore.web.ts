const name = (key: string) => `secure:${key}`;

/** The browser build only ever talks to the sandbox, so its own storage is safe enough. */
export const secureStore = {
  get: async (key: string) => localStorage.getItem(name(key)),
  set: async (key: string, value: string) => localStorage.setItem(name(key), value),
  remove: async (key: string) => localStorage.removeItem(name(key)),
};
