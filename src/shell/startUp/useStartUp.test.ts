import { act, renderHook } from '@testing-library/react-native';

import { onLink } from '@/device/links';

import { handleUrl } from '../links/handleUrl';

import { startPush } from './launch';
import { useStartUp } from './useStartUp';

jest.mock('@/device/links', () => ({ onLink: jest.fn(() => () => {}) }));
jest.mock('../links/handleUrl', () => ({ handleUrl: jest.fn() }));
jest.mock('./notificationsOff', () => ({ remindOfNotifications() {} }));
jest.mock('./launch', () => ({
  restoreSignIn: jest.fn(),
  startPush: jest.fn(),
  recallSeller: jest.fn(),
}));

test('a link that arrives while the app starts is opened once the seller is known', async () => {
  let go = () => {};
  jest.mocked(startPush).mockReturnValue(new Promise((resolve) => (go = resolve)));
  renderHook(useStartUp);
  await act(async () => jest.mocked(onLink).mock.calls[0][0]('https://seller.quellary.test/badges'));
  expect(handleUrl).not.toHaveBeenCalled();
  await act(async () => go());
  expect(handleUrl).toHaveBeenCalledWith('https://seller.quellary.test/badges');
});
