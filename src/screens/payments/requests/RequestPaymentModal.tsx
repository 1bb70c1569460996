import { useSeller } from '@/core/store';
import { clientName } from '@/domain/clientName';
import { useOpenOrder, type PaymentRequest } from '@/screens/openOrder';

import { RequestBalance } from './RequestBalance';
import { RequestBankTransfer } from './RequestBankTransfer';
import { RequestRelease } from './RequestRelease';

interface Props {
  request: PaymentRequest;
  closeRequestModal: () => void;
}

/** Asks the client of the open order to pay the rest, or to release what is held. */
export function RequestPaymentModal({ request, closeRequestModal }: Props) {
  const { order, userFirst, userLast } = useOpenOrder();
  const ownCurrency = useSeller((seller) => seller?.currency);
  if (!order) return null;

  const { kind, offer, paymentPending } = request;
  const dialog = {
    order,
    billed: offer,
    client: clientName(userFirst || 'Client', userLast).trim(),
    close: closeRequestModal,
  };
  if (kind === 'release')
    return <RequestRelease {...dialog} currency={offer.currency || ownCurrency || ''} />;

  const named = offer.currency || order.currency || '';
  const currency = named || ownCurrency || '';
  return kind === 'stripe' ? (
    <RequestBalance {...dialog} currency={currency} parts={paymentPending} />
  ) : (
    <RequestBankTransfer {...dialog} currency={currency} sentCurrency={named} />
  );
}
