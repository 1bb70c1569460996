import type { CompletionMail } from '@/core/api';
import type { OrderDetails } from '@/core/records';
import { amountText, money, total } from '@/domain/money';
import { isThroughEscrow, paymentsOf } from '@/domain/payments';
import { heldParts, keyOf, type Billed } from '@/screens/payments';

/** What the client is told once the job is complete: what each of its offers, or invoices, still lacks. */
export function completionMail(order: OrderDetails, userFirst: string, documents: Billed[]): CompletionMail {
  return {
    artist_name: String(order.seller_first_name),
    client_name: userFirst,
    order_id: String(order.order_id),
    user_email: String(order.user_email),
    total: documents[0]?.total,
    invoice_list_pending_balance: documents.map((document) => {
      const payments = paymentsOf(document);
      const { invoice_master_id, invoice_count } = keyOf(document);
      const paid = total(payments.map(({ amount }) => amount));
      return {
        invoice_id: Number(invoice_master_id),
        invoice_count,
        pending_balance: amountText(money(document.total).minus(paid)),
        is_payout_payment: payments.some(isThroughEscrow) ? 1 : 0,
        is_approved: heldParts(document).length ? 0 : null,
      };
    }),
  };
}
