import { act, renderHook } from '@testing-library/react-native';

import { usePages } from './usePages';

jest.mock('@/core/session', () => ({ sessionNumber: () => 1 }));

/** Each page waits until it is told what it holds. */
function list() {
  const asked: {
    page: number;
    of: string;
    holds: (...ids: number[]) => Promise<void>;
    fails: () => Promise<void>;
  }[] = [];
  const usePagesOf = ({ of }: { of: string }) =>
    usePages<number>({
      fetchPage: (page) =>
        new Promise((resolve, reject) =>
          asked.push({
            page,
            of,
            holds: (...ids) => act(async () => resolve(ids)),
            fails: () => act(async () => reject(new Error('no reply'))),
          }),
        ),
      size: 2,
      idOf: (id) => id,
    });
  const { result, rerender } = renderHook(usePagesOf, { initialProps: { of: 'all' } });
  const call = (name: 'restart' | 'more' | 'clear') => act(() => void result.current[name]());
  return { asked, call, rerender, result, shown: () => [result.current.rows.join(), result.current.state] };
}

test('asks for one page at a time, shows no row twice and stops at the end', async () => {
  const { asked, call, shown } = list();
  call('restart');
  call('more');
  await asked[0].holds(1, 2);
  call('more');
  call('more');
  await asked[1].holds(2, 3);
  call('more');
  await asked[2].holds(4);
  call('more');
  expect(asked.map(({ page }) => page)).toEqual([1, 2, 3]);
  expect(shown()).toEqual(['1,2,3,4', 'end']);
});

test('a page from before a restart changes nothing', async () => {
  const { asked, call, shown } = list();
  call('restart');
  await asked[0].holds(1, 2);
  call('more');
  call('restart');
  await asked[2].holds(5, 6);
  await asked[1].holds(3, 4);
  expect(shown()).toEqual(['5,6', 'more']);
});

test('after a restart that failed the newest rows still come first', async () => {
  const { asked, call, shown } = list();
  call('restart');
  await asked[0].holds(1, 2);
  call('restart');
  await asked[1].fails();
  expect(shown()).toEqual(['1,2', 'failed']);
  call('more');
  await asked[2].holds(0, 1);
  expect(shown()).toEqual(['0,1', 'more']);
});

test('fetches what the list is about now, whoever asks', () => {
  const { asked, rerender, result } = list();
  const { restart } = result.current;
  rerender({ of: 'murals' });
  act(() => void restart());
  expect(asked[0].of).toBe('murals');
});
