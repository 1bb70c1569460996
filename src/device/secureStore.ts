import * as SecureStore from 'expo-secure-store';

/** A push message may start the app while the phone lies locked. */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

/** Android may lose the key that it encrypts with, and then writes nothing under that one ever again, but makes another. */
const spare = { ...options, keychainService: 'spare' };

export const secureStore = {
  get: async (key: string) =>
    (await SecureStore.getItemAsync(key)) ?? (await SecureStore.getItemAsync(key, spare)),
  async set(key: string, value: string) {
    try {
      await SecureStore.setItemAsync(key, value, options);
    } catch {
      // What can't be read would hide it.
      await SecureStore.deleteItemAsync(key);
      await SecureStore.setItemAsync(key, value, spare);
    }
  },
  async remove(key: string) {
    await SecureStore.deleteItemAsync(key);
    await SecureStore.deleteItemAsync(key, spare);
  },
};
