import { useState } from 'react';

import { ApiCall } from '@/core/api';
import { useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';

import { AmountLine } from './AmountLine';
import { BalanceCard } from './BalanceCard';
import type { RequestDialog } from './dialog';
import { keyOf, referenceOf, remainingBalance } from './rules';
import { trackRequest } from './trackRequest';

const NOTE = 'Remaining Balance';

interface Props extends RequestDialog {
  /** What the document or its order says; the seller's own currency is only shown. */
  sentCurrency: string;
}

/** Asks the client to transfer all that is still open. */
export function RequestBankTransfer({ order, billed, client, currency, sentCurrency, close }: Props) {
  const [isSent, setSent] = useState(false);
  const [send, busy] = useSend(`balance request ${referenceOf(billed)}`);
  const balance = remainingBalance(billed);

  async function handleBankTransferRequest() {
    const reply = await ApiCall.requestBankTransferPayment({
      order_id: order.order_id,
      invoice_count: keyOf(billed).invoice_count,
      remaining_amount: balance,
      seller_notes: NOTE,
      user_id: order.user_id,
      currency: sentCurrency,
    });
    if (reply?.data?.success) setSent(true);
    else ShowMessage.message('Some error has occured. Please try again.');
    trackRequest(order, billed);
  }

  return (
    <BalanceCard
      client={client}
      busy={busy}
      isSent={isSent}
      onPress={() => void send(handleBankTransferRequest)}
      close={close}
    >
      <AmountLine label={NOTE} currency={currency} amount={balance} />
    </BalanceCard>
  );
}
