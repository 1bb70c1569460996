import type { CompletionMail } from '@/core/api';
import type { Offer, OrderDetails } from '@/core/records';
import { amountText, money, total } from '@/domain/money';
import { isThroughEscrow } from '@/domain/payments';
import { paymentsOf } from '@/screens/openOrder';

/** What the client is told once the job is complete: what each of its offers still lacks. */
export function completionMail(order: OrderDetails, userFirst: string, offers: Offer[]): CompletionMail {
  return {
    artist_name: String(order.seller_first_name),
    client_name: userFirst,
    order_id: String(order.order_id),
    user_email: String(order.user_email),
    total: offers[0]?.total,
    invoice_list_pending_balance: offers.map((offer) => {
      const payments = paymentsOf(offer);
      const paid = total(payments.map(({ amount }) => amount));
      return {
        invoice_id: Number(offer.invoice_master_id),
        invoice_count: offer.offer_count!,
        pending_balance: amountText(money(offer.total).minus(paid)),
        is_payout_payment: payments.some(isThroughEscrow) ? 1 : 0,
        is_approved: offer.offer_deposits?.some(({ is_approved }) => is_approved === 0) ? 0 : null,
      };
    }),
  };
}
