import { changeSeller, refreshSeller } from '@/core/refresh';

/** Nobody is asked twice, even if the seller's new record, with the card's own id, can't be fetched now. */
export function keepCard() {
  changeSeller({ credit_card_customer_id: 'saved' });
  void refreshSeller();
}
