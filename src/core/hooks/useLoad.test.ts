import { act, renderHook } from '@testing-library/react-native';

import { useLoad, type Found, type Run } from './useLoad';

let mockFocused = true;
let mockSession = 1;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockFocused }));
jest.mock('@/core/session', () => ({ sessionNumber: () => mockSession }));

/** Each load waits until it is told what it finds. */
function screen(options: { onFocus?: boolean } = {}) {
  const runs: { id: number; goesOn: Run['goesOn']; finds: (found?: Found) => Promise<void> }[] = [];
  const clear = jest.fn();
  const useScreen = ({ id = 1, asked = false, focused = true }) => {
    mockFocused = focused;
    return useLoad(
      ({ goesOn }) =>
        new Promise((resolve) =>
          runs.push({ id, goesOn, finds: (found) => act(async () => resolve(found)) }),
        ),
      { ...options, of: id, reload: [asked, clear] },
    );
  };
  const shown = renderHook(useScreen, { initialProps: {} as Parameters<typeof useScreen>[0] });
  return { ...shown, runs, clear, state: () => shown.result.current.state };
}

test('tells loading, failed, there and empty apart, and keeps what is there when a reload fails', async () => {
  const { runs, state, result } = screen();
  expect(state()).toBe('loading');
  await runs[0].finds('failed');
  expect(state()).toBe('failed');
  act(() => void result.current.reload());
  expect(state()).toBe('loading');
  await runs[1].finds();
  expect(state()).toBe('there');
  act(() => void result.current.reload());
  await runs[2].finds('failed');
  expect(result.current).toMatchObject({ state: 'there', refreshing: false });
});

test('the newest run wins, whichever ends first', async () => {
  const { runs, state, result } = screen();
  act(() => void result.current.reload());
  expect([runs[0].goesOn(), runs[1].goesOn()]).toEqual([false, true]);
  await runs[1].finds('empty');
  await runs[0].finds('there');
  expect(state()).toBe('empty');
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

test('starts anew for another thing, also when somebody held on to the reload of the last', async () => {
  const { runs, state, rerender, result } = screen();
  await runs[0].finds();
  const { reload } = result.current;
  rerender({ id: 2 });
  expect(state()).toBe('loading');
  act(() => void reload());
  expect(runs.map(({ id }) => id)).toEqual([1, 2, 2]);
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
