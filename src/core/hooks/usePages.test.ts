import { act, renderHook } from '@testing-library/react-native';

import { usePages } from './usePages';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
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
    usePages<number>(
      (page) =>
        new Promise((resolve, reject) =>
          asked.push({
            page,
            of,
            holds: (...ids) => act(async () => resolve(ids)),
            fails: () => act(async () => reject(new Error('no reply'))),
          }),
        ),
      { size: 2, idOf: (id) => id, of },
    );
  const { result, rerender } = renderHook(usePagesOf, { initialProps: { of: 'all' } });
  const call = (name: 'reload' | 'more') => act(() => void result.current[name]());
  const shown = () => [result.current.data?.join(), result.current.rest];
  return { asked, call, rerender, result, shown };
}

test('asks for one page at a time, shows no row twice and stops at the end', async () => {
  const { asked, call, shown } = list();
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

test('a page from before a reload changes nothing, and the next can be asked for at once', async () => {
  const { asked, call, shown } = list();
  await asked[0].holds(1, 2);
  call('more');
  call('reload');
  await asked[2].holds(5, 6);
  expect(shown()).toEqual(['5,6', 'more']);
  call('more');
  await asked[1].holds(3, 4);
  expect(shown()).toEqual(['5,6', 'loading']);
  await asked[3].holds(7);
  expect(shown()).toEqual(['5,6,7', 'end']);
});

test('a failed page can be asked for again; a failed reload leaves the list as it was', async () => {
  const { asked, call, shown } = list();
  await asked[0].holds(1, 2);
  call('more');
  await asked[1].fails();
  expect(shown()).toEqual(['1,2', 'failed']);
  call('more');
  await asked[2].holds(3, 4);
  call('reload');
  await asked[3].fails();
  call('more');
  await asked[4].holds();
  expect(asked.map(({ page }) => page)).toEqual([1, 2, 2, 1, 3]);
  expect(shown()).toEqual(['1,2,3,4', 'end']);
});

test('another list begins by itself, and nothing of the last one is left', async () => {
  const { asked, call, rerender, result, shown } = list();
  await asked[0].holds(1, 2);
  call('more');
  rerender({ of: 'murals' });
  expect([result.current.data, result.current.state]).toEqual([undefined, 'loading']);
  await asked[1].holds(3);
  await asked[2].holds();
  expect(asked[2].of).toBe('murals');
  expect([...shown(), result.current.state]).toEqual(['', 'end', 'empty']);
});

test('a change of the rows holds in every page', async () => {
  const { asked, call, result, shown } = list();
  await asked[0].holds(1, 2);
  call('more');
  await asked[1].holds(3, 4);
  act(() => result.current.change((rows) => rows.filter((id) => id % 2)));
  expect(shown()).toEqual(['1,3', 'more']);
  call('more');
  await asked[2].holds(5);
  expect(shown()).toEqual(['1,3,5', 'end']);
});
