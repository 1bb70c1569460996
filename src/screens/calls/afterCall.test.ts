import { act, renderHook } from '@testing-library/react-native';

import type { SellerDetails } from '@/core/records';
import { actions, getState, RESET, store } from '@/core/store';
import { storage } from '@/device/storage';

import { callTime } from './callTime';
import { useAfterCall } from './useAfterCall';

jest.mock('@/core/navigation', () => ({ open: jest.fn() }));

const dials = { seller_id: 7, country_name: 'Canada', subscription_role: 4 } as SellerDetails;
const inApp = { seller_id: 7, country_name: 'Australia', subscription_role: 4 } as SellerDetails;

type Step = 'talked' | 'no answer' | 'note closed';

test.each<[string, SellerDetails, boolean, Step[], boolean]>([
  ['a call that came through first asks for a note', inApp, false, ['talked'], false],
  ['after the note it asks how the call was', inApp, false, ['talked', 'note closed'], true],
  ['a call that did not come through asks at once', inApp, false, ['no answer'], true],
  ['whoever has said it is not asked again', inApp, true, ['no answer'], false],
  ['nor after the note', inApp, true, ['talked', 'note closed'], false],
  ['a note alone asks nothing', inApp, false, ['note closed'], false],
  ['unless the phone itself has called', dials, true, ['note closed'], true],
  ['or should have: its note waits for the call that took its place', dials, true, ['no answer'], false],
  ['which pay as you go never does', { ...dials, subscription_role: 3 }, false, ['note closed'], false],
])('%s', async (_, seller, hasRated, steps, asks) => {
  store.dispatch({ type: RESET });
  actions.doSeller([seller]);
  await storage.set('hasRatedCallFeature', String(hasRated));
  const { result } = renderHook(useAfterCall);
  await act(async () => {});
  for (const step of steps) {
    act(() => {
      if (step === 'note closed') return result.current.notesModalOff(true);
      const callDuration = step === 'talked' ? 12 : 0;
      actions.showCallStatusModal({ showCallStatusModal: true, callDuration, callError: '' });
      result.current.callStautsModalOff();
    });
    if (step !== 'note closed')
      expect(getState()).toMatchObject({
        showNotesModal: step === 'talked' || seller === dials,
        showCallStatusModal: false,
      });
  }
  expect(result.current.showCallReviewModal).toBe(asks);
});

test.each([
  [59, '00:59'],
  [60, '01:00'],
  [307, '05:07'],
  [3599, '59:59'],
  [3600, '01:00:00'],
  [3725, '01:02:05'],
])('%i seconds read %s', (seconds, text) => expect(callTime(seconds)).toBe(text));
