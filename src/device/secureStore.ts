import * as SecureStore from 'expo-secure-store';

/** A push message may start the app while the phone lies locked. */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

export const secureStore = {
  get: (key: string) => SecureStore.getItemAsync(key),
  set: (key: string, value: string) => SecureStore.setItemAsync(key, value, options),
  remove: (key: string) => SecureStore.deleteItemAsync(key),
};
