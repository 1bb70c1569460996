import AsyncStorage from '@react-native-async-storage/async-storage';

/** The device's key-value store. A store that can't be read or written must not stop the app. */
export const storage = {
  async get(key: string) {
    try {
      return await AsyncStorage.getItem(key);
    } catch {
      return null;
    }
  },
  /** Whether nothing was kept since the app was installed. One that can't be read may hold anything. */
  async isEmpty() {
    try {
      return (await AsyncStorage.getAllKeys()).length === 0;
    } catch {
      return false;
    }
  },
  /** All that is kept under keys with this beginning; nothing when it can't be read. */
  async entries(beginning: string) {
    try {
      const keys = await AsyncStorage.getAllKeys();
      const found = await AsyncStorage.multiGet(keys.filter((key) => key.startsWith(beginning)));
      return found.map(([key, value]): [string, string] => [key.slice(beginning.length), value ?? '']);
    } catch {
      return undefined;
    }
  },
  async set(key: string, value: string) {
    try {
      await AsyncStorage.setItem(key, value);
      return true;
    } catch {
      return false;
    }
  },
  async remove(...keys: string[]) {
    try {
      await AsyncStorage.multiRemove(keys);
      return true;
    } catch {
      return false;
    }
  },
};
