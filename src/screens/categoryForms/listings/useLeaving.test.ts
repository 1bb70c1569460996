import { act, renderHook } from '@testing-library/react-native';

import { useLeaving } from './useLeaving';

test('a field is left once, by itself or with its screen, and again only if it couldn’t be saved', async () => {
  const saved = jest.fn();
  const { result, rerender, unmount } = renderHook(
    ({ typed }: { typed: string }) =>
      useLeaving(async (name: string) => {
        saved(name, typed);
        return typed !== 'offline';
      }),
    { initialProps: { typed: '1' } },
  );
  async function visit(name: string) {
    result.current.enter(name);
    await act(async () => result.current.leave());
  }
  await visit('amount');
  rerender({ typed: 'offline' });
  await visit('years');
  await visit('amount');
  rerender({ typed: '12' });
  await visit('years');
  result.current.enter('amount');
  unmount();
  expect(saved.mock.calls).toEqual([
    ['amount', '1'],
    ['years', 'offline'],
    ['years', 'offline'],
    ['amount', 'offline'],
    ['years', '12'],
    ['amount', '12'],
    ['amount', '12'],
  ]);
});
