import type { SellerDetails } from '@/core/records';
import { storage } from '@/device/storage';

import { tellMessenger } from './messengerUser';

const mockCalls: string[] = [];
let mockAnswer: { accept: () => void; refuse: (reason: Error) => void };
jest.mock('@/device/messenger', () => ({
  messenger: {
    logIn: ({ userId }: { userId: string }) => {
      mockCalls.push(`logIn ${userId}`);
      return new Promise<void>((accept, refuse) => (mockAnswer = { accept, refuse }));
    },
    update: async ({ name }: { name: string }) => void mockCalls.push(`update ${name}`),
  },
}));

const seller = (first_name: string) => ({ seller_id: 7, email: 'a@b.test', first_name }) as SellerDetails;
const isLoggedIn = () => storage.get('isIntercomLoggedIn');
const settle = async () => {
  for (let turn = 0; turn < 20; turn += 1) await Promise.resolve();
};

afterEach(() => jest.useRealTimers());

test('the messenger counts as logged in once it has agreed, is asked once, and hears only of changes', async () => {
  jest.useFakeTimers();
  tellMessenger(seller('Ann'));
  await settle();
  mockAnswer.refuse(new Error('down'));
  await settle();
  expect(await isLoggedIn()).toBeNull();

  tellMessenger(seller('Ann'));
  tellMessenger(seller('Anna'));
  await settle();
  // Nobody waits for ever, but a log-in that goes on isn't begun again.
  await jest.advanceTimersByTimeAsync(8000);
  expect(await isLoggedIn()).toBeNull();
  expect(mockCalls).toEqual(['logIn 7', 'logIn 7']);

  mockAnswer.accept();
  await settle();
  expect(await isLoggedIn()).toBe('true');
  tellMessenger(seller('Anna'));
  tellMessenger(seller('Anne'));
  await settle();
  expect(mockCalls.slice(2)).toEqual(['update Ann', 'update Anna', 'update Anne']);
});
