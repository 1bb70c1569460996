import { renderHook } from '@testing-library/react-native';

import { useLeaving } from './useLeaving';

test('a field is left once: by itself, or with its screen, and then with what was typed last', () => {
  const left = jest.fn();
  const field = renderHook(({ typed }: { typed: string }) => useLeaving(() => left(typed)), {
    initialProps: { typed: '1' },
  });
  field.result.current.onFocus();
  field.result.current.onBlur();
  field.result.current.onFocus();
  field.rerender({ typed: '12' });
  field.unmount();
  expect(left.mock.calls).toEqual([['1'], ['12']]);

  const other = renderHook(() => useLeaving(left));
  other.result.current.onFocus();
  other.result.current.onBlur();
  other.unmount();
  expect(left).toHaveBeenCalledTimes(3);
});
