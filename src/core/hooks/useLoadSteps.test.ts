import { act, renderHook } from '@testing-library/react-native';

import { useLoadSteps, type Found, type StepsRun } from './useLoadSteps';

let mockFocused = true;
let mockSession = 1;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockFocused }));
jest.mock('@/core/session', () => ({ sessionNumber: () => mockSession }));

interface Facts {
  order: string;
  offers: string;
}

/** Each load waits until it is told what it finds. */
function screen(options: { onFocus?: boolean } = {}) {
  const runs: (Pick<StepsRun<Facts>, 'goesOn' | 'tell'> & {
    id: number;
    finds: (found?: Found) => Promise<void>;
  })[] = [];
  const clear = jest.fn();
  const useScreen = ({ id = 1, asked = false, focused = true, when = true }) => {
    mockFocused = focused;
    return useLoadSteps<Facts>(
      ({ goesOn, tell }) =>
        new Promise((resolve) =>
          runs.push({
            id,
            goesOn,
            tell: (facts) => act(() => tell(facts)),
            finds: (found) => act(async () => resolve(found)),
          }),
        ),
      { ...options, of: { id }, reload: [asked, clear], when },
    );
  };
  const shown = renderHook(useScreen, { initialProps: {} as Parameters<typeof useScreen>[0] });
  return {
    ...shown,
    runs,
    clear,
    state: () => shown.result.current.state,
    data: () => shown.result.current.data,
    reload: () => act(() => void shown.result.current.reload()),
  };
}

test('tells loading, failed, there and empty apart, and keeps what is there when a reload fails', async () => {
  const { runs, state, reload } = screen();
  expect(state()).toBe('loading');
  await runs[0].finds('failed');
  expect(state()).toBe('failed');
  reload();
  expect(state()).toBe('loading');
  await runs[1].finds();
  expect(state()).toBe('there');
  reload();
  await runs[2].finds('failed');
  expect(state()).toBe('there');
});

test('what was missed without a connection is loaded when that is back and the screen is seen', async () => {
  const { runs, state, rerender } = screen();
  const connection = (onLine: boolean) => {
    Object.assign(navigator, { onLine });
    act(() => void dispatchEvent(new Event(onLine ? 'online' : 'offline')));
  };
  connection(false);
  await runs[0].finds('failed');
  connection(false);
  expect(runs).toHaveLength(1);
  connection(true);
  expect([runs.length, state()]).toEqual([2, 'loading']);
  await runs[1].finds('failed');

  rerender({ focused: false });
  connection(false);
  connection(true);
  expect(runs).toHaveLength(2);
  rerender({ focused: true });
  expect([runs.length, state()]).toEqual([3, 'loading']);
  await runs[2].finds();
  connection(false);
  connection(true);
  rerender({ focused: false });
  rerender({ focused: true });
  expect(runs).toHaveLength(3);
});

test('each answer counts when it comes, unless a newer one is there', async () => {
  const { runs, state, data, reload } = screen();
  reload();
  reload();
  runs[1].tell({ order: 'second' });
  runs[0].tell({ order: 'first', offers: 'first' });
  expect(data()).toEqual({ order: 'second', offers: 'first' });
  await runs[0].finds('failed');
  expect(state()).toBe('loading');
  await runs[1].finds();
  expect(state()).toBe('there');
  expect(runs.map(({ goesOn }) => goesOn())).toEqual([false, true, true]);
  runs[0].tell({ offers: 'late' });
  await runs[2].finds('empty');
  expect([data().offers, state()]).toEqual(['first', 'empty']);
});

test('what was changed here is not undone by an answer that had been asked for before', async () => {
  const { runs, data, reload, result } = screen();
  runs[0].tell({ order: 'old', offers: 'old' });
  reload();
  act(() => result.current.tell({ order: 'changed' }));
  runs[1].tell({ order: 'old', offers: 'new' });
  expect(data()).toEqual({ order: 'changed', offers: 'new' });
  reload();
  runs[2].tell({ order: 'new' });
  expect(data().order).toBe('new');
});

test('loads once for all that happens together, and clears the flag before', async () => {
  const { runs, clear, rerender } = screen({ onFocus: true });
  rerender({ focused: false });
  expect(runs).toHaveLength(1);
  rerender({ focused: true, asked: true });
  expect(runs).toHaveLength(2);
  expect(clear).toHaveBeenCalledTimes(1);
  rerender({ asked: false });
  expect(runs).toHaveLength(2);
  rerender({ asked: true });
  expect(runs).toHaveLength(3);
});

test('another thing drops at once what was there, and whatever comes for the last', async () => {
  const { runs, state, data, rerender, result } = screen();
  runs[0].tell({ order: 'first' });
  await runs[0].finds();
  const { reload, tell } = result.current;
  rerender({ id: 2 });
  expect([state(), data()]).toEqual(['loading', {}]);
  act(() => tell({ order: 'changed' }));
  act(() => void reload());
  runs[0].tell({ order: 'late' });
  expect(data()).toEqual({});
  expect(runs.map(({ id }) => id)).toEqual([1, 2, 2]);
});

test('waits until it may load, and loads anew when it may again', async () => {
  const { runs, state, rerender, reload } = screen();
  await runs[0].finds();
  rerender({ when: false });
  reload();
  expect(runs).toHaveLength(1);
  rerender({ when: true });
  expect([runs.length, state()]).toEqual([2, 'there']);
});

test('pulling shows that it runs until that answer or a newer one is there', async () => {
  const { runs, result, reload } = screen();
  await runs[0].finds();
  act(() => void result.current.refresh());
  reload();
  expect(result.current.refreshing).toBe(true);
  await runs[2].finds();
  expect(result.current.refreshing).toBe(false);
});

test('a closed screen loads nothing any more, and what it had begun stops', async () => {
  const { runs, result, unmount } = screen();
  unmount();
  expect(runs[0].goesOn()).toBe(false);
  expect(await result.current.reload()).toBeUndefined();
  expect(runs).toHaveLength(1);
});

test('signing out stops a load', () => {
  const { runs } = screen();
  mockSession += 1;
  expect(runs[0].goesOn()).toBe(false);
});
