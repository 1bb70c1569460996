import AsyncStorage from '@react-native-async-storage/async-storage';
import { init } from '@sentry/react-native';

import { actions, getState } from '@/core/store';
import { scrubBreadcrumb, scrubEvent } from '@/device/crashScrub';
import { push } from '@/device/push';
import { secureStore } from '@/device/secureStore';

import { restoreSignIn, startPush, watchForCrashes } from './launch';

jest.mock('@sentry/react-native', () => ({ init: jest.fn() }));
jest.mock('@/device/crashReporter', () => jest.requireActual('../../device/crashReporter'));

const turn = (detail: string) => window.dispatchEvent(new CustomEvent('appstate', { detail }));

const mockReading = () => jest.spyOn(secureStore, 'get');

beforeEach(() => {
  jest.useFakeTimers();
  actions.doLogIn(false);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each<[string, () => unknown, boolean]>([
  ['after the app was removed and installed anew', () => {}, false],
  [
    'while the store can’t be read',
    () => jest.spyOn(AsyncStorage, 'getAllKeys').mockRejectedValue('locked'),
    true,
  ],
  ['after an update, whatever the version before kept', () => AsyncStorage.setItem('old', ''), true],
])('the token that an iPhone holds %s', async (_, prepare, isGood) => {
  await secureStore.set('token', 'left');
  await AsyncStorage.clear();
  await prepare();
  await restoreSignIn();
  expect(getState().loggedIn).toBe(isGood);
  expect(await secureStore.get('token')).toBe(isGood ? 'left' : null);
});

test('started by a push message on a locked phone, the app waits until it can tell who is signed in', async () => {
  const reading = mockReading();
  turn('background');
  reading.mockRejectedValue(new Error('locked'));
  const start = restoreSignIn();
  await jest.advanceTimersByTimeAsync(3_600_000);
  reading.mockResolvedValue('token');
  turn('active');
  await jest.advanceTimersByTimeAsync(500);
  await start;
  expect(getState().loggedIn).toBe(true);
});

test('a token that can never be read keeps nobody from signing in anew', async () => {
  mockReading().mockRejectedValue(new Error('broken'));
  const start = restoreSignIn();
  await jest.advanceTimersByTimeAsync(5_000);
  await start;
  expect(getState().loggedIn).toBe(false);
});

test('outside services hear neither what was sent nor who the seller is', async () => {
  const starting = jest.spyOn(push, 'start');
  watchForCrashes();
  await startPush();
  expect(init).toHaveBeenCalledWith(
    expect.objectContaining({
      beforeBreadcrumb: scrubBreadcrumb,
      beforeSend: scrubEvent,
      beforeSendTransaction: scrubEvent,
    }),
  );
  expect(starting).toHaveBeenCalledWith(expect.any(String), false);
});
