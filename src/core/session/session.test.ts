import { ApiCall } from '@/core/api';
import { actions, getList } from '@/core/store';
import { secureStore } from '@/device/secureStore';
import { storage } from '@/device/storage';

import { endSessionOf, keepSignIn, sessionNumber, signOut } from '.';

jest.mock('@/device/secureStore', () => {
  const held = new Map<string, string>();
  return {
    secureStore: {
      get: async (key: string) => held.get(key) ?? null,
      set: async (key: string, value: string) => void held.set(key, value),
      remove: async (key: string) => void held.delete(key),
    },
  };
});
jest.mock('@/device/messenger', () => ({ messenger: { logOut: jest.fn(async () => undefined) } }));
jest.mock('@/device/push', () => ({ push: { logout: jest.fn() } }));
jest.mock('@/device/googleSignIn', () => ({
  googleSignIn: {
    isSignedIn() {
      throw new Error('no play services');
    },
  },
}));
jest.mock('@/device/analytics', () => ({
  createAnalytics: () => ({ track() {}, identify() {}, people: { set() {} }, reset() {} }),
}));

const answer = (status: number) =>
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({
    ok: status < 300,
    status,
    text: async () => JSON.stringify({ success: false, message: 'refused' }),
  } as Response);

beforeEach(async () => {
  await keepSignIn('first', { seller_id: 1 });
  actions.doLogIn(true);
});

test.each([
  [401, false],
  [403, false],
  [500, false],
  [404, true],
])('status %i leaves the seller signed in: %s', async (status, staysIn) => {
  answer(status);
  const reply = await ApiCall.getOrderStatusList();
  expect(reply?.data).toMatchObject({ message: 'refused' });
  await new Promise(setImmediate);
  expect(getList().loggedIn).toBe(staysIn);
  expect(await secureStore.get('token')).toBe(staysIn ? 'first' : null);
});

test('a late refusal of an old token leaves a newer sign-in alone', async () => {
  await keepSignIn('second', { seller_id: 1 });
  const number = sessionNumber();
  await endSessionOf('first');
  expect(await secureStore.get('token')).toBe('second');
  expect(getList().loggedIn).toBe(true);
  expect(sessionNumber()).toBe(number);
});

test('storing the push id never signs out', async () => {
  answer(500);
  await ApiCall.saveDeviceId({ seller_id: 1, device_id: null });
  await new Promise(setImmediate);
  expect(getList().loggedIn).toBe(true);
});

test('nothing of one seller reaches the next, but a return of the same one keeps their records', async () => {
  actions.setUnreadOrderCount(4);
  await storage.set('jobsFilter', 'murals');
  await keepSignIn('again', { seller_id: 1 });
  expect(getList().unreadOrdersCount).toBe(4);

  await storage.set('isSuspendedArtist', 'true');
  await keepSignIn('other', { seller_id: 2 });
  expect(getList().unreadOrdersCount).toBe(0);
  expect(await storage.get('jobsFilter')).toBeNull();
  expect(await storage.get('isSuspendedArtist')).toBeNull();
  expect(await storage.get('isIntercomLoggedIn')).toBe('false');
});

test('signing out ends signed out, whatever fails on the way', async () => {
  await storage.set('superArtist', '1');
  await signOut('More');
  expect(getList()).toMatchObject({ loggedIn: false, sellerDetails: [] });
  expect(await secureStore.get('token')).toBeNull();
  expect(await storage.get('superArtist')).toBeNull();
});
