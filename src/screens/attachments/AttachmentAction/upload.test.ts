import { sendFile, type FileRequest } from '@/device/sendFile';

import { uploadAttachment } from './upload';

jest.mock('@/core/api', () => ({ sellerApi: 'https://seller.test/api/' }));
jest.mock('@/core/session', () => ({ readToken: async () => 'secret' }));
jest.mock('@/device/sendFile', () => ({ sendFile: jest.fn() }));

/** A request that runs until it is stopped or answered. */
function start() {
  let request!: FileRequest;
  let answer!: (text: string) => void;
  jest.mocked(sendFile).mockImplementation((sent) => {
    request = sent;
    return new Promise((resolve, reject) => {
      answer = resolve;
      sent.signal.addEventListener('abort', () => reject(new Error('Stopped')));
    });
  });
  const leave = new AbortController();
  const item = { file_name: 'a "wall".pdf', type: 'pdf', file_size: 5 };
  const reply = uploadAttachment({ item, uri: 'a', onProgress() {}, signal: leave.signal });
  const ended = jest.fn();
  void reply.then(ended);
  return { reply, ended, leave, request: () => request, answer: (text: string) => answer(text) };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a slow line is waited for, a dead one is given up', async () => {
  const { ended, request } = start();
  await jest.advanceTimersByTimeAsync(300_000);
  // What a cloud still has to fetch isn't on the line yet.
  expect(ended).not.toHaveBeenCalled();
  for (let sent = 0; sent < 10; sent++) {
    request().onProgress(sent, 10);
    await jest.advanceTimersByTimeAsync(50_000);
  }
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(15_000);
  expect(ended).toHaveBeenCalledWith(undefined);
  expect(jest.getTimerCount()).toBe(0);
});

test('the reply is given whole, and leaving ends the request', async () => {
  const first = start();
  await jest.advanceTimersByTimeAsync(0);
  const { before, after, headers } = first.request();
  expect(JSON.parse(`${before}YWJj${after}`)).toEqual({
    image_list: [{ image_url: 'YWJj', file_name: 'a "wall".pdf', type: 'pdf', file_size: 5 }],
  });
  expect(headers.Authorization).toBe('Bearer secret');
  first.answer('{"urls":[]}');
  expect(await first.reply).toEqual({ urls: [] });
  const second = start();
  await jest.advanceTimersByTimeAsync(0);
  second.leave.abort();
  expect(await second.reply).toBeUndefined();
});
