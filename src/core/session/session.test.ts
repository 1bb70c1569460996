/*
 * Checks that a session ends when it should and that nothing of it reaches the next one. The tests
 * run the session functions themselves, while spies answer for fetch and delay or fail chosen
 * device calls. Each test starts from the sign-in in beforeEach, with token "first" and seller 1.
 * The session number is module state that runs on from test to test, so it is compared with an
 * earlier reading and not with a fixed value.
 */
import { MixPanelTrack } from '@/core/analytics';
import { ApiCall } from '@/core/api';
import { refreshSeller } from '@/core/refresh';
import { actions, getState, initialState } from '@/core/store';
import { googleSignIn } from '@/device/googleSignIn';
import { messenger } from '@/device/messenger';
import { push } from '@/device/push';
import { secureStore } from '@/device/secureStore';
import { storage } from '@/device/storage';

import { endSessionOf, keepSignIn, sessionNumber, signOut } from '.';

const logOut = jest.spyOn(messenger, 'logOut');
/**
 * Taken before the spy replaces it; calling secureStore.remove inside the mock would call the mock
 * again.
 */
const { remove } = secureStore;
/**
 * A removal takes an extra turn of the event loop, so a token read or written out of turn would
 * meet one that is half done.
 */
const removing = jest.spyOn(secureStore, 'remove').mockImplementation(async (key) => {
  await new Promise(setImmediate);
  await remove(key);
});

const reply = (status: number, body: object) =>
  ({ ok: status < 300, status, text: async () => JSON.stringify(body) }) as Response;
const answer = (status: number) =>
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(reply(status, { success: false, message: 'refused' }));
/**
 * Lets work that no test can await run on, such as ending a session after a refused reply. Pending
 * promise callbacks run between the turns, and five turns leave room for the delayed removal.
 */
const settled = async () => {
  for (let turn = 0; turn < 5; turn++) await new Promise(setImmediate);
};

// keepSignIn stores the token and the account but doesn't set loggedIn to true, so the second call
// is needed.
beforeEach(async () => {
  await keepSignIn('first', { seller_id: 1 });
  actions.doLogIn(true);
});

// A 500 ends the session just as 401 and 403 do; of these four, 404 alone keeps the token.
test.each([
  [401, false],
  [403, false],
  [500, false],
  [404, true],
])('status %i leaves the seller signed in: %s', async (status, staysIn) => {
  answer(status);
  const found = await ApiCall.getOrderStatusList();
  expect(found?.data).toMatchObject({ message: 'refused' });
  await settled();
  expect(getState().loggedIn).toBe(staysIn);
  expect(await secureStore.get('token')).toBe(staysIn ? 'first' : null);
});

test('a late refusal of an old token leaves a newer sign-in alone, even if the token can’t be read', async () => {
  await keepSignIn('second', { seller_id: 1 });
  actions.doLogIn(true);
  const number = sessionNumber();
  // The stored token is "second", so removeTokenIf finds no match and gives false before the
  // number or loggedIn can change.
  await endSessionOf('first');
  jest.spyOn(secureStore, 'get').mockRejectedValueOnce(new Error('locked'));
  await endSessionOf('first');
  expect(await secureStore.get('token')).toBe('second');
  expect(getState().loggedIn).toBe(true);
  expect(sessionNumber()).toBe(number);
});

test('a refusal while nobody is signed in ends nothing that the screens have begun', async () => {
  await signOut('More');
  const number = sessionNumber();
  // Without the early return for a missing token, null would match the empty store and raise the
  // number, making replies still under way too late.
  await endSessionOf(null);
  expect(sessionNumber()).toBe(number);
});

test('storing the push id never signs out', async () => {
  answer(500);
  await ApiCall.saveDeviceId({ seller_id: 1, device_id: null });
  await settled();
  expect(getState().loggedIn).toBe(true);
});

const OWN_KEYS = [
  'sellerDetails',
  'superArtist',
  'subscriptionRole',
  'jobsFilter',
  'isAccountReviewSubmitted',
];

// handOver compares the new id with those in the stored account and in the store. The rows set 1
// and 1 against 2, 1 and 1 against no id, and 1 and 7 against 1, so none counts as returning.
test.each([
  ['another seller', 'first', { seller_id: 2 }],
  ['an account without an id', 'first', {}],
  ['one whose records are not those that the device remembers', 'other', { seller_id: 1 }],
])('nothing of one seller reaches %s', async (_, shown, account) => {
  for (const key of OWN_KEYS) await storage.set(key, 'old');
  await storage.set('isSuspendedArtist', 'true');
  await storage.set('isIntercomLoggedIn', 'true');
  actions.doSeller([{ seller_id: shown === 'first' ? 1 : 7 } as never]);
  actions.setUnreadOrderCount(4);
  await endSessionOf('first');
  expect(getState().unreadOrdersCount).toBe(4);
  logOut.mockClear();
  const left = [
    jest.spyOn(push, 'logout').mockClear(),
    jest.spyOn(MixPanelTrack, 'reset').mockClear(),
    jest.spyOn(googleSignIn, 'isSignedIn').mockClear(),
  ];

  await keepSignIn('next', account);
  for (const service of left) expect(service).toHaveBeenCalledTimes(1);
  expect(getState()).toEqual(initialState);
  for (const key of [...OWN_KEYS, 'isSuspendedArtist']) expect(await storage.get(key)).toBeNull();
  expect(await storage.get('isIntercomLoggedIn')).toBe('false');
  expect(logOut).toHaveBeenCalledTimes(1);
});

test('a returning seller finds their own record, no dialog left open and no pause', async () => {
  const sellerDetails = [{ seller_id: 1 }];
  actions.doSeller(sellerDetails as never);
  actions.showProgressModal(true);
  // A paused account makes handOver call serveNobody even though the ids match; the seller's
  // record is still put back after the reset.
  actions.doSuspendArtist(true);
  await storage.set('isSuspendedArtist', 'true');
  await storage.set('jobsFilter', 'murals');
  await endSessionOf('first');
  await keepSignIn('again', { seller_id: 1 });
  expect(getState()).toEqual({ ...initialState, sellerDetails });
  expect(await storage.get('isSuspendedArtist')).toBeNull();
  expect(await storage.get('jobsFilter')).toBe('murals');
});

test('signing out ends signed out, whatever fails on the way', async () => {
  const failure = () => {
    throw new Error('service gone');
  };
  const services = [
    logOut.mockClear(),
    jest.spyOn(MixPanelTrack, 'reset').mockClear(),
    jest.spyOn(push, 'logout').mockClear(),
    jest.spyOn(googleSignIn, 'isSignedIn').mockClear(),
  ];
  for (const service of services) service.mockImplementationOnce(failure);
  await storage.set('superArtist', '1');
  await storage.set('sellerDetails', '[{"seller_id":1}]');
  await signOut('More');
  for (const service of services) expect(service).toHaveBeenCalledTimes(1);
  expect(await secureStore.get('token')).toBeNull();
  expect(getState()).toMatchObject({ loggedIn: false, sellerDetails: [] });
  expect(await storage.get('superArtist')).toBeNull();
  expect(await storage.get('sellerDetails')).toBeNull();
});

test('a token that the store won’t remove is worth nothing', async () => {
  removing.mockRejectedValueOnce(new Error('locked'));
  await signOut('More');
  expect(await secureStore.get('token')).toBeFalsy();
});

test('a sign-out that is still under way doesn’t end the next session', async () => {
  let finish = () => {};
  // Holds the sign-out in its services step, before the token step, until finish is called.
  logOut.mockImplementationOnce(() => new Promise((resolve) => (finish = () => resolve(undefined))));
  const leaving = signOut('More');
  await settled();
  // Meanwhile the server has refused the token, and the seller signs in again.
  await endSessionOf('first');
  // Not awaited yet: it queues behind the sign-out, which goes on only after finish.
  const arriving = keepSignIn('second', { seller_id: 1 });
  finish();
  await leaving;
  await arriving;
  actions.doLogIn(true);
  await settled();
  expect(await secureStore.get('token')).toBe('second');
  expect(getState().loggedIn).toBe(true);
});

test('whoever signs in while a sign-out is still under way gets their answer', async () => {
  let finish = () => {};
  logOut.mockImplementationOnce(() => new Promise((resolve) => (finish = () => resolve(undefined))));
  const leaving = signOut('More');
  await settled();
  await endSessionOf('first');
  let send = (_: Response) => {};
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise((resolve) => (send = resolve)));
  const answered = jest.fn();
  void ApiCall.logIn({ email: 'mara@example.com', password: 'secret' }).then(answered);
  await settled();
  // endSessionOf has already cleared loggedIn, so showSignedOut doesn't raise the number again,
  // and the reply to logIn still counts.
  finish();
  await leaving;
  send(reply(200, { success: true }));
  await settled();
  expect(answered).toHaveBeenCalled();
});

test('what was asked for before signing out is neither kept nor gone on with', async () => {
  let send = (_: Response) => {};
  const fetching = jest.spyOn(globalThis, 'fetch');
  // Both requests share this one promise, so a single send answers them after seller 2 has
  // arrived.
  fetching.mockReset().mockReturnValue(new Promise((resolve) => (send = resolve)));
  void refreshSeller();
  void ApiCall.getAccounts().then(() => ApiCall.newAccountAddition({} as never));
  await settled();
  await signOut('More');
  await keepSignIn('next', { seller_id: 2 });
  send(reply(200, { success: true, result: [{ seller_id: 1 }] }));
  await settled();
  // A third call would be newAccountAddition, sent in the name of seller 2.
  expect(fetching).toHaveBeenCalledTimes(2);
  expect(getState().sellerDetails).toEqual([]);
  expect(await storage.get('sellerDetails')).toBeNull();
});
