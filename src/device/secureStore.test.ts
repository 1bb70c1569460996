/*
 * Checks that a token can still be kept, read and removed once Android has lost its key. The
 * mocked library keeps items in a map under service and key together, as in "key_v1-token", and a
 * service in `lost` behaves as if its key were gone.
 */
import * as SecureStore from 'expo-secure-store';

import { secureStore } from './secureStore';

jest.mock('expo-secure-store');

/** As Android keeps them: each service has a key of its own, without which its items are neither read nor written. */
const items = new Map<string, string>();
const lost = new Set<string>();

beforeEach(() => {
  items.clear();
  lost.clear();
  const place = (key: string, { keychainService = 'key_v1' }: SecureStore.SecureStoreOptions = {}) => {
    const item = `${keychainService}-${key}`;
    const needsKey = () => {
      if (lost.has(keychainService))
        throw new Error('The entry for the keystore alias is not a SecretKeyEntry');
    };
    return { item, needsKey };
  };
  jest.mocked(SecureStore.getItemAsync).mockImplementation(async (key, options) => {
    const { item, needsKey } = place(key, options);
    // Only an item that is there needs the key; a missing one is null. So `get` can go on to the
    // spare service once `set` has deleted the unreadable item.
    if (items.has(item)) needsKey();
    return items.get(item) ?? null;
  });
  jest.mocked(SecureStore.setItemAsync).mockImplementation(async (key, value, options) => {
    const { item, needsKey } = place(key, options);
    needsKey();
    items.set(item, value);
  });
  jest.mocked(SecureStore.deleteItemAsync).mockImplementation(async (key, options) => {
    // Deleting works without the key, and `set` depends on that.
    items.delete(place(key, options).item);
  });
});

test('a phone that has lost its key keeps the next token, and forgets that one, too', async () => {
  await secureStore.set('token', 'old');
  lost.add('key_v1');
  await expect(secureStore.get('token')).rejects.toThrow();
  await secureStore.set('token', 'new');
  expect(await secureStore.get('token')).toBe('new');
  // The first service still refuses to write, so this replaces the item under the spare one.
  await secureStore.set('token', 'newer');
  expect(await secureStore.get('token')).toBe('newer');
  await secureStore.remove('token');
  expect(await secureStore.get('token')).toBeNull();
  // Null alone would not show that both services are empty.
  expect(items.size).toBe(0);
});
