/*
 * Runs the whole block, from a press or a handed back parameter to the store, against a faked
 * fetch and a faked navigator. The route is a plain object that the tests change; since that
 * triggers no render, they render again themselves. Both tests use the one real store, so each
 * first puts in the seller record it starts from.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ShowMessage } from '@/core/notices';
import type { SellerDetails } from '@/core/records';
import { actions, store } from '@/core/store';
import { OverlayLayer } from '@/widgets/overlay';

import { ConnectStripe } from '.';

/** The screen around the block: its parameters outlive each visit, as a navigator's do. */
const mockScreen = { params: {} as Record<string, unknown>, focused: true };

// Jest lifts this call above the imports and lets the factory name an outer variable only if it
// begins with "mock". The hooks read mockScreen when they run, so later changes reach them.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ params: mockScreen.params }),
  useIsFocused: () => mockScreen.focused,
  useNavigation: () => ({
    isFocused: () => mockScreen.focused,
    // Merges as a navigator does: a parameter stays until it is overwritten, which is what could
    // make a result count twice.
    setParams: (changes: object) => (mockScreen.params = { ...mockScreen.params, ...changes }),
  }),
}));
jest.mock('@/core/analytics', () => ({ MixPanelTrack: { stripe: jest.fn() } }));

/**
 * Submitted 0 with "pending" gives the state "update-reauth"; is_stripe_visible must be 1 or the
 * account card isn't drawn.
 */
const begun = {
  seller_id: 1,
  stripe_account_id: 'a',
  stripe_details_submitted: 0,
  stripe_status: 'pending',
  is_stripe_visible: 1,
};
const complete = { ...begun, stripe_details_submitted: 1, stripe_status: 'completed' };
const works = { charges_enabled: true, details_submitted: true, payouts_enabled: true };

/**
 * Stands for what the payment service knows. Both the retrieved account and the seller's record
 * follow it, so one switch completes the account on both sides.
 */
let payoutsWork = false;
/**
 * The bodies of the updates to the seller's record, in the order sent.
 */
const written: unknown[] = [];

async function server(address: unknown, { body }: RequestInit = {}) {
  const path = String(address);
  if (path.includes('update_seller_details')) written.push(JSON.parse(String(body)));
  const result = path.includes('retrieve')
    ? { ...works, payouts_enabled: payoutsWork }
    : path.includes('get_seller_details')
      ? [payoutsWork ? complete : begun]
      : '';
  return { ok: true, status: 200, text: async () => JSON.stringify({ success: true, result }) } as Response;
}

const page = () => (
  <Provider store={store}>
    <ConnectStripe source="accounts" />
    <OverlayLayer />
  </Provider>
);

const FAILED = 'Stripe Connection Failed';

test('what a payout page hands back counts once, and only a complete account is told as connected', async () => {
  const tell = jest.spyOn(ShowMessage, 'message');
  jest.spyOn(globalThis, 'fetch').mockImplementation(server);
  actions.doSeller([begun as SellerDetails]);
  const { rerender } = render(page());
  // Leaves the screen and comes back to it. The parameters are added only on the second pass,
  // together with the focus, and the 20 ms let the faked requests and their follow-ups finish
  // inside act.
  async function visit(params: object = {}) {
    for (const focused of [false, true]) {
      Object.assign(mockScreen, { focused, params: { ...mockScreen.params, ...(focused && params) } });
      await act(async () => {
        rerender(page());
        await new Promise((settled) => setTimeout(settled, 20));
      });
    }
  }

  await visit({ stripeConnectFailed: true });
  expect(screen.getByText(FAILED)).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  // Nothing new is handed over here, so a question that came back would stem from the old
  // parameter.
  await visit();
  expect(screen.queryByText(FAILED)).toBeNull();

  // Payouts don't work yet, so the seller came back without finishing and gets no message.
  await visit({ callRetrieveStripeApi: true });
  expect(tell).not.toHaveBeenCalled();

  await visit({ stripeConnectFailed: true });
  payoutsWork = true;
  // Drops what the earlier retrieval wrote, so that the next check sees this visit alone.
  written.length = 0;
  await visit({ callRetrieveStripeApi: true });
  expect(screen.queryByText(FAILED)).toBeNull();
  expect(written).toEqual([{ stripe_status: 'completed' }]);
  expect(store.getState().list.reloadJobList).toBe(true);
  // One more visit without a result must neither write nor tell again.
  await visit();
  expect(tell.mock.calls).toEqual([['Stripe Connected Successfully']]);
  expect(written).toHaveLength(1);
  expect(screen.queryByText(FAILED)).toBeNull();
  expect(screen.getByRole('button', { name: 'Stripe Dashboard' })).toBeTruthy();
});

// The reset request fails on both presses. What differs is the record read afterwards: while it
// still names an account the seller gets the error, and once it names none a new account is begun.
test('an account that was given up is replaced, even if only the answer got lost', async () => {
  let isGone = false;
  const asked: string[] = [];
  const fail = jest.spyOn(ShowMessage, 'message');
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
    // Keeps the last part of the path as the request's name; the filter drops the empty piece that
    // a closing slash leaves. It comes before the throw, so the failed reset is noted too.
    asked.push(String(address).split('/').filter(Boolean).at(-1)!);
    if (asked.at(-1) === 'reset_stripe_account') throw new Error('offline');
    const record = isGone
      ? { ...complete, stripe_account_id: null, stripe_details_submitted: null }
      : complete;
    const result = asked.at(-1) === 'get_seller_details' ? [record] : { url: 'https://pay.test' };
    return { ok: true, status: 200, text: async () => JSON.stringify({ success: true, result }) } as Response;
  });
  actions.doSeller([complete as SellerDetails]);
  render(
    <Provider store={store}>
      <ConnectStripe source="accounts-reconnect" />
    </Provider>,
  );
  const press = () =>
    act(async () => {
      fireEvent.press(screen.getByRole('button', { name: 'Opt For Faster Payout (Stripe)' }));
      await new Promise((settled) => setTimeout(settled, 20));
    });

  await press();
  expect(fail).toHaveBeenCalledWith('Some Error has occured. Please try again.');
  expect(asked).not.toContain('connect_stripe_account');
  // Without this the error of the first press would fail the last check.
  fail.mockClear();
  isGone = true;
  await press();
  expect(asked).toContain('connect_stripe_account');
  expect(fail).not.toHaveBeenCalled();
});
