import AsyncStorage from '@react-native-async-storage/async-storage';

import { showSignedOut } from '@/core/session';
import { actions } from '@/core/store';

import { forgetSeller, ownPlace } from '.';

function signIn(seller_id: number) {
  showSignedOut();
  actions.doSeller([{ seller_id }]);
  actions.doLogIn(true);
}

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
  signIn(1);
});
afterEach(() => jest.useRealTimers());

test('what a full phone refuses is written once there is room, as it is then', async () => {
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('full'));
  ownPlace('note').write('Ring');
  await jest.advanceTimersByTimeAsync(1000);
  ownPlace('note').write('Ring after six');
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('full'));
  await jest.advanceTimersByTimeAsync(1000);
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
  await jest.advanceTimersByTimeAsync(10_000);
  signIn(1);
  expect(await ownPlace('note').read()).toBe('Ring after six');
});

test('whoever knows only a part changes what is there by now, for the seller who wrote it', async () => {
  const left = ownPlace<string[]>('files');
  left.write(['a', 'b']);
  ownPlace<string[]>('files').write(['b', 'c']);
  signIn(2);
  await left.change((files) => files?.filter((file) => file !== 'b'));
  expect(await ownPlace('files').read()).toBeUndefined();
  signIn(1);
  expect(await ownPlace('files').read()).toEqual(['c']);
});

test('in the background, where an app has no timers and may end, all is written at once', async () => {
  const turnTo = (detail: string) => window.dispatchEvent(new CustomEvent('appstate', { detail }));
  turnTo('background');
  ownPlace('files').write(['a video']);
  await jest.advanceTimersByTimeAsync(0);
  turnTo('active');
  expect(await AsyncStorage.getAllKeys()).toHaveLength(1);
});

test('what was typed right before an account was deleted isn’t written after it', async () => {
  ownPlace('note').write('Ring');
  await forgetSeller();
  ownPlace('files').write(['a']);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});
