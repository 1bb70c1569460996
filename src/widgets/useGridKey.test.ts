import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { useGridKey } from './useGridKey';

test('a grid begins anew with other items and after a while away, but never in use', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const shown = (ids: number[], isInUse = false) => ({ items: ids.map((id) => ({ id })), isInUse });
  const { result, rerender } = renderHook(
    ({ items, isInUse }: ReturnType<typeof shown>) => useGridKey(items, isInUse),
    {
      initialProps: shown([1, 2]),
    },
  );
  const keys = [result.current];
  /** Whether the key is another one after this. */
  const begins = (next: ReturnType<typeof shown>, ...states: AppStateStatus[]) => {
    rerender(next);
    act(() => states.forEach((state) => listen.mock.calls[0][1](state)));
    return keys.at(-1) !== keys[keys.push(result.current) - 1];
  };
  expect(begins(shown([2, 1]))).toBe(false);
  expect(begins(shown([2, 1, 3]))).toBe(true);
  expect(begins(shown([2, 1], true))).toBe(false);
  expect(begins(shown([2, 1]))).toBe(true);
  expect(begins(shown([2, 1]), 'inactive', 'active')).toBe(false);
  expect(begins(shown([2, 1], true), 'inactive', 'background', 'inactive', 'active')).toBe(false);
  expect(begins(shown([2, 1]))).toBe(true);
});
