import { actions, getState } from '@/core/store';
import { secureStore } from '@/device/secureStore';

import { restoreSignIn } from './launch';

const turn = (detail: string) => window.dispatchEvent(new CustomEvent('appstate', { detail }));

const reading = jest.spyOn(secureStore, 'get');

beforeEach(() => {
  jest.useFakeTimers();
  actions.doLogIn(false);
});
afterEach(() => jest.useRealTimers());

test('started by a push message on a locked phone, the app waits until it can tell who is signed in', async () => {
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
  reading.mockRejectedValue(new Error('broken'));
  const start = restoreSignIn();
  await jest.advanceTimersByTimeAsync(5_000);
  await start;
  expect(getState().loggedIn).toBe(false);
});
