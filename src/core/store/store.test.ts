/*
 * Tests the store along two paths: through `actions`, which dispatch to the module's one shared
 * store, and through `list` called directly with a state made here, which leaves that store alone.
 */
import { actions, getState, initialState, list, RESET } from '.';

test('an action sets the fields that it names, and no others', () => {
  actions.setUnreadOrderCount(3);
  actions.suspendOrderActions({ suspendOrderActions: true, suspendOrderActionType: 'subscription' });
  expect(getState()).toEqual({
    ...initialState,
    unreadOrdersCount: 3,
    suspendOrderActions: true,
    suspendOrderActionType: 'subscription',
  });
});

test('an unknown action changes nothing, a reset everything but the build', () => {
  // `loggedIn` and `callingNumber` differ from their defaults, so a reset that missed them would
  // show.
  const state = { ...initialState, loggedIn: true, testMode: true, callingNumber: '61' };
  expect(list(state, { type: 'SOMETHING_ELSE', payload: 1 })).toEqual(state);
  expect(list(state, { type: RESET })).toEqual({ ...initialState, testMode: true });
});
