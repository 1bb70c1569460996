import { actions, getState } from '@/core/store';
import { sendFile, type FileAnswer, type FileRequest } from '@/device/sendFile';

import { multipart } from './multipart';
import { upload, type Upload } from './upload';

jest.mock('@/core/session/token', () => ({
  readToken: async () => 'secret',
  removeTokenIf: async (token: string) => token === 'secret',
}));
jest.mock('@/device/sendFile', () => ({ sendFile: jest.fn() }));

/** A request that runs until it is stopped or answered. */
function start(options: Partial<Upload> = {}) {
  let request!: FileRequest;
  let answer!: (answer: FileAnswer) => void;
  jest.mocked(sendFile).mockImplementation((sent) => {
    request = sent;
    return new Promise((resolve, reject) => {
      answer = resolve;
      sent.signal.addEventListener('abort', () => reject(new Error('Stopped')));
    });
  });
  const leave = new AbortController();
  const body = { path: 'files', contentType: 'text/plain', uri: 'a', before: '', after: '', ...options };
  const reply = upload({ ...body, onProgress() {}, signal: leave.signal });
  const ended = jest.fn();
  void reply.then(ended);
  return { reply, ended, leave, request: () => request, answer: (its: FileAnswer) => answer(its) };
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
  expect(first.request().headers).toEqual({
    'Content-Type': 'text/plain',
    Authorization: 'Bearer secret',
  });
  first.answer({ status: 200, text: '{"success":true}' });
  expect(await first.reply).toEqual({ status: 200, data: { success: true } });
  const second = start();
  await jest.advanceTimersByTimeAsync(0);
  second.leave.abort();
  expect(await second.reply).toBeUndefined();
});

test.each([
  ['a picture that needs a new sign-in', 401, {}, false],
  ['a picture that the server can’t read', 500, {}, true],
  ['an attachment', 401, { keepsSession: true }, true],
])('%s: whether status %i ends the session', async (_, status, options, staysIn) => {
  actions.doLogIn(true);
  const { ended, answer } = start(options);
  await jest.advanceTimersByTimeAsync(0);
  answer({ status, text: '{"success":false}' });
  await jest.advanceTimersByTimeAsync(0);
  expect(getState().loggedIn).toBe(staysIn);
  // Whoever had asked would forget what has to be sent again.
  expect(ended).toHaveBeenCalledTimes(staysIn ? 1 : 0);
});

test.each([
  ['before its fields', ['file', 'title', 'price']],
  ['between them', ['title', 'file', 'price']],
  ['after them', ['title', 'price', 'file']],
  ['missing', ['title', 'price']],
])('a form is read as it was meant, its file %s', async (_, order) => {
  const name = 'my "best"\r\nX-Evil: wall.jpg';
  const values = {
    title: '“Dawn”, 3 m\r\n--form',
    price: null,
    file: { name, type: 'jpg', size: 3, uri: 'a' },
  };
  const { contentType, uri, before, after } = multipart(
    order.map((field) => [field, values[field as keyof typeof values]]),
  );
  const body = new Blob([before, uri ? 'abc' : '', after]);
  const read = await new Response(body, { headers: { 'Content-Type': contentType } }).formData();
  const form = read as unknown as Map<string, string | File>;
  expect([...form.keys()]).toEqual(order);
  expect([form.get('title'), form.get('price')]).toEqual([values.title, 'null']);
  const file = form.get('file') as File | null;
  expect([await file?.text(), file?.type]).toEqual(uri ? ['abc', 'image/jpeg'] : [undefined, undefined]);
});
