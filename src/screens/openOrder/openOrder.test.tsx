import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { ApiCall } from '@/core/api';
import type { SellerDetails } from '@/core/records';
import { actions, getState, store, useStore } from '@/core/store';
import { ModalCard } from '@/widgets';
import { OverlayLayer } from '@/widgets/overlay';

import { OpenOrderProvider, useOpenOrder, usePanelRequest } from '.';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

const order = {
  order_id: 12,
  user_id: 3,
  order_status: 1,
  first_name: 'Bea',
  created_date: '2024-01-01 10:00:00',
};
const reply = (result: unknown) => ({ status: 200, data: { success: true, result } }) as never;

beforeEach(() => {
  actions.doSeller([{ seller_id: 7, subscription_role: 4 } as SellerDetails]);
  jest.spyOn(ApiCall, 'getSubscriptionPackagesV3').mockResolvedValue(reply([]));
  jest.spyOn(ApiCall, 'getOrderStatusList').mockResolvedValue(reply([]));
  jest.spyOn(ApiCall, 'getOrderDetails').mockResolvedValue(reply([order]));
  jest.spyOn(ApiCall, 'getOffersListV3').mockResolvedValue(reply([]));
});

const settled = () => act(async () => {});

const Client = () => <Text>{useOpenOrder().userFirst}</Text>;

const within = (params: { orderId: number | string; createdDate?: string }, inside: React.ReactNode) => (
  <Provider store={store}>
    <OverlayLayer />
    <OpenOrderProvider params={params}>{inside}</OpenOrderProvider>
  </Provider>
);

async function show(inside: React.ReactNode) {
  const { rerender } = render(within({ orderId: 12 }, inside));
  await settled();
  return rerender;
}

async function press(text: string) {
  fireEvent.press(await screen.findByText(text));
  await settled();
}

test('what the chat asks of the panel is opened once, by a panel that is built only then', async () => {
  function Panel() {
    const [opened, setOpened] = useState(0);
    usePanelRequest('offer', () => setOpened((times) => times + 1));
    return <Text>Opened {opened}</Text>;
  }
  function Order() {
    const { askPanel } = useOpenOrder();
    const isPanelShown = useStore((state) => state.activeOrderConvTab === 'invoice');
    return (
      <>
        <Text onPress={() => askPanel('offer')}>Make an offer</Text>
        {isPanelShown && <Panel />}
      </>
    );
  }
  await show(<Order />);
  await press('Make an offer');
  expect(await screen.findByText('Opened 1')).toBeTruthy();
  await press('Make an offer');
  expect(await screen.findByText('Opened 2')).toBeTruthy();
});

test('an order isn’t open to a seller whose record didn’t load, and fetches it with the next try', async () => {
  actions.doSeller([]);
  const records = jest.spyOn(ApiCall, 'getSellerDetails').mockResolvedValue(undefined);
  function Order() {
    const { isReady, state, reload } = useOpenOrder();
    return <Text onPress={() => void reload()}>{`${isReady} ${state}`}</Text>;
  }
  await show(<Order />);
  records.mockResolvedValue(reply([{ seller_id: 7, subscription_role: 4 }]));
  await press('false failed');
  expect(await screen.findByText('true there')).toBeTruthy();
});

test('offers that failed to load are not taken for none, and come with the next load', async () => {
  jest.mocked(ApiCall.getOffersListV3).mockResolvedValueOnce(undefined);
  function Offers() {
    const { isReady, offers } = useOpenOrder();
    return <Text onPress={offers.reload}>{`${isReady} ${offers.state}`}</Text>;
  }
  await show(<Offers />);
  await press('true failed');
  expect(await screen.findByText('true empty')).toBeTruthy();
});

test.each([
  ['offers', '2024-01-01 10:00:00', {}, 'getOffersListV3'],
  ['offers of the older kind', '2024-01-01 10:00:00', { has_old_invoice: 1 }, 'getOffersListV2'],
  ['invoices', '2021-01-01 10:00:00', {}, 'getInvoiceFromDashboardOrder'],
] as const)(
  'a known date asks for %s before the order has come, and shows its own',
  async (_, date, its, call) => {
    const documents = jest
      .spyOn(ApiCall, call)
      .mockClear()
      .mockResolvedValue(reply([{ offer_id: 1 }]));
    let answer: (order: never) => void = () => {};
    jest.mocked(ApiCall.getOrderDetails).mockReturnValue(new Promise((resolve) => (answer = resolve)));
    const Documents = () => <Text>{useOpenOrder().documents.length}</Text>;
    render(within({ orderId: 12, createdDate: date }, <Documents />));
    await settled();
    const early = documents.mock.calls.length;
    await act(async () => answer(reply([{ ...order, created_date: date, ...its }])));
    expect(await screen.findByText('1')).toBeTruthy();
    expect([early, documents.mock.calls.length]).toEqual('has_old_invoice' in its ? [0, 1] : [1, 1]);
  },
);

test('a slow list of packages doesn’t hold an order back', async () => {
  jest.mocked(ApiCall.getSubscriptionPackagesV3).mockReturnValue(new Promise(() => {}));
  await show(<Client />);
  expect(await screen.findByText('Bea')).toBeTruthy();
});

test('a slow payment service holds back the first order at most', async () => {
  jest.useFakeTimers();
  actions.doSeller([
    { seller_id: 7, subscription_role: 4, stripe_account_id: 'a', is_stripe_visible: 1 } as SellerDetails,
  ]);
  jest.spyOn(ApiCall, 'retrieveStripeAccount').mockReturnValue(new Promise(() => {}));
  actions.setStripeAccountCompleted({});
  await show(<Client />);
  expect(screen.queryByText('Bea')).toBeNull();
  screen.unmount();
  actions.setStripeAccountCompleted({ orders: false });
  await show(<Client />);
  expect(await screen.findByText('Bea')).toBeTruthy();
  jest.useRealTimers();
});

test('whoever may have paid is asked about until the server has answered', async () => {
  jest.useFakeTimers();
  actions.doSeller([{ seller_id: 7, subscription_role: 3 }]);
  actions.setPlanPurchasedFromWebview(true);
  const sellers = jest.spyOn(ApiCall, 'getSellerDetails').mockResolvedValue(undefined);
  const Gate = () => <Text>{useOpenOrder().isOutsideMembership ? 'shut' : 'open'}</Text>;
  await show(<Gate />);
  expect(await screen.findByText('shut')).toBeTruthy();
  sellers.mockResolvedValue(reply([{ seller_id: 7, subscription_role: 1 }]));
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(await screen.findByText('open')).toBeTruthy();
  expect(getState().planPurchasedFromWebview).toBe(false);
  jest.useRealTimers();
});

test('a push message about the open order takes nothing away that waits to be sent in it', async () => {
  const rerender = await show(<Client />);
  const files = [{ filename: 'wall.png' }] as never;
  act(() => {
    actions.updateAttachmentsLink(files);
    actions.setOfferAddEditView(true);
  });
  rerender(within({ orderId: '12' }, <Client />));
  await settled();
  expect(getState()).toMatchObject({ attachmentLinksOrder: files, offerAddEditView: true });
});

test("dialogs, which are drawn outside of the order's screen, know its order", async () => {
  await show(
    <ModalCard visible onClose={() => {}}>
      <Client />
    </ModalCard>,
  );
  expect(await screen.findByText('Bea')).toBeTruthy();
});
