import { act, renderHook } from '@testing-library/react-native';

import { onNotice } from '@/core/notices';

import { useSend } from './useSend';

let mockSession = 1;
jest.mock('@/core/session', () => ({ sessionNumber: () => mockSession }));
jest.mock('@/core/api', () => ({ COMMON_FAILURE: 'It failed' }));

const button = (what: string, record?: string) => renderHook(() => useSend(what, record)).result;

/** A request that waits for its answer. */
function request() {
  let answer = () => {};
  const task = jest.fn(() => new Promise<string>((resolve) => (answer = () => resolve('done'))));
  return { task, answer: () => act(async () => answer()) };
}

test('a press does nothing while the same thing is being sent, from whichever button', async () => {
  const [first, second] = [button('offer 12'), button('offer 12')];
  const { task, answer } = request();
  let result: Promise<unknown> = Promise.resolve();
  await act(async () => void (result = first.current[0](task)));
  expect([first.current[1], second.current[1]]).toEqual([true, true]);
  await act(async () => expect(await second.current[0](task)).toBeUndefined());
  await answer();
  expect(await result).toBe('done');
  expect(task).toHaveBeenCalledTimes(1);
  expect([first.current[1], second.current[1]]).toEqual([false, false]);
});

test('writes to one record wait for each other, but not past the end of the session', async () => {
  const [name, price, note] = ['name', 'price', 'note'].map((what) => button(what, 'offer 12'));
  const [one, two, three] = [request(), request(), request()];
  await act(async () => {
    void name.current[0](one.task);
    void price.current[0](two.task);
    void note.current[0](three.task);
  });
  expect(two.task).not.toHaveBeenCalled();
  await one.answer();
  expect(two.task).toHaveBeenCalledTimes(1);
  mockSession += 1;
  await two.answer();
  expect(three.task).not.toHaveBeenCalled();
  expect(note.current[1]).toBe(false);
});

test('a failure is told, and the button works again', async () => {
  const notices: string[] = [];
  onNotice((text) => notices.push(text));
  const { current } = button('card');
  await act(async () => void (await current[0](() => Promise.reject(new Error('lost')))));
  await act(async () => expect(await current[0](async () => 'sent')).toBe('sent'));
  expect(notices).toEqual(['It failed']);
});
