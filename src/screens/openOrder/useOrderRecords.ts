import type { Id } from '@/core/api';
import { useLoadSteps, useOnTrue, useShownNow, type LoadState } from '@/core/hooks';
import type { InvoiceRecord, Offer, OrderDetails } from '@/core/records';
import { actions, getState, useSeller, useStore } from '@/core/store';
import { FIRST_OFFERS } from '@/domain/orderFacts';
import { checkPayoutAccount, mayHoldBack } from '@/domain/payoutAccount';

import type { Loaded } from './context';
import { fetchDocuments, loadOrder, type Facts } from './load';
import { useReturn } from './useReturn';

function clearReload() {
  actions.addNotesModalVisibility({ showNotesModal: getState().showNotesModal, reloadOrderDetails: false });
  actions.orderStatusChange(false);
}

function loaded<Row>(data: Row[] | undefined, state: LoadState): Pick<Loaded<Row>, 'data' | 'state'> {
  if (data) return { data, state: data.length ? 'there' : 'empty' };
  return { data, state: state === 'loading' ? 'loading' : 'failed' };
}

/** What the server says about the open order, asked again whenever the seller comes back to it. */
export function useOrderRecords(orderId: Id, createdDate: string | undefined) {
  const isAsked = useStore(
    ({ reloadOrderDetails, orderStatusChanged }) => reloadOrderDetails || orderStatusChanged,
  );
  // Of an order that nobody knows yet, most have offers.
  const opened = { order_id: orderId, created_date: createdDate ?? FIRST_OFFERS };
  const { data, state, ...its } = useLoadSteps<Facts>((run) => loadOrder(opened, run), {
    onFocus: true,
    reload: [isAsked, clearReload],
  });
  const now = useShownNow(`order ${orderId}`, its);
  const reload = async () => now()?.reload();
  const tell: typeof its.tell = (facts) => now()?.tell(facts);
  useReturn(() => void reload());
  useOnTrue(useSeller(mayHoldBack), () => void checkPayoutAccount('OrderConversation'));

  return {
    order: data.order,
    state,
    reload,
    asOf: data.asOf,
    changeOrder: (changes: Partial<OrderDetails>) =>
      tell(({ order }) => (order ? { order: { ...order, ...changes } } : {})),
    offers: {
      ...loaded(data.offers, state),
      reload,
      change: (next: (offers: Offer[]) => Offer[]) =>
        tell(({ offers }) => (offers ? { offers: next(offers) } : {})),
    },
    invoices: {
      ...loaded(data.invoices, state),
      reload,
      change: (next: (invoices: InvoiceRecord[]) => InvoiceRecord[]) =>
        tell(({ invoices }) => (invoices ? { invoices: next(invoices) } : {})),
    },
    async refetchDocuments(mayLack?: number) {
      const offers = data.offers?.filter(({ offer_count }) => (offer_count ?? 0) !== mayLack);
      const found = data.order && (await fetchDocuments(data.order, { ...data, offers }));
      if (found) tell(found);
      return found;
    },
    sale: data.sale,
    tips: data.tips ?? [],
  };
}
