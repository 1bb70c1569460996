import { act, renderHook } from '@testing-library/react-native';

import type { Id } from '@/core/api';

import { useKeywordTips } from './useKeywordTips';

/** An order in which something has been typed. */
async function typedIn(orderId: Id, text = 'Can I call you') {
  const { result, rerender } = renderHook(useKeywordTips, { initialProps: { orderId, text, applies: true } });
  await act(async () => {});
  return { tips: result, type: (next: string) => rerender({ orderId, text: next, applies: true }) };
}

test('a tip that was read stays away from its order, and only from that', async () => {
  const { tips, type } = await typedIn(12);
  expect(tips.current.showing).toBe('call');
  act(() => tips.current.closeTextMessageForKeyword('call'));
  expect(tips.current.showing).toBeUndefined();

  // So does one that shows while the message goes out.
  type('Shall we have a meeting');
  expect(tips.current.showing).toBe('meeting');
  act(() => tips.current.messageSent());
  type('');
  type('A call or a meeting');
  expect(tips.current.showing).toBeUndefined();

  expect((await typedIn('12')).tips.current.showing).toBeUndefined();
  expect((await typedIn(13, 'A call')).tips.current.showing).toBe('call');
});
