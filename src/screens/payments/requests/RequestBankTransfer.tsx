import { ApiCall } from '@/core/api';

import { AmountLine } from './AmountLine';
import { BalanceCard } from './BalanceCard';
import type { RequestDialog } from './dialog';
import { keyOf, remainingBalance } from './rules';
import { trackRequest } from './trackRequest';

const NOTE = 'Remaining Balance';

interface Props extends RequestDialog {
  /** What the document or its order says; the seller's own currency is only shown. */
  sentCurrency: string;
}

/** Asks the client to transfer all that is still open. */
export function RequestBankTransfer({ order, billed, client, currency, sentCurrency, close }: Props) {
  const balance = remainingBalance(billed);

  async function request() {
    const reply = await ApiCall.requestBankTransferPayment({
      order_id: order.order_id,
      invoice_count: keyOf(billed).invoice_count,
      remaining_amount: balance,
      seller_notes: NOTE,
      user_id: order.user_id,
      currency: sentCurrency,
    });
    trackRequest(order, billed);
    return reply;
  }

  return (
    <BalanceCard
      billed={billed}
      client={client}
      request={request}
      refusal="Some error has occured. Please try again."
      close={close}
    >
      <AmountLine label={NOTE} currency={currency} amount={balance} />
    </BalanceCard>
  );
}
