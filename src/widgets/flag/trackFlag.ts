import { MixPanelTrack } from '@/core/analytics';
import type { Id } from '@/core/api';
import { formatDate } from '@/core/dates';
import type { OrderFlags, ServerText } from '@/core/records';
import { getSeller } from '@/core/store';

export const flagDate = (date: OrderFlags['open_flag_date']) => formatDate(date, 'DD-MM-YYYY');

/** Whoever opens the notice records it. */
export function trackFlag(order: OrderFlags & { order_id: Id }, sellerEmail: ServerText | undefined) {
  MixPanelTrack.flagModal(
    order.order_id,
    sellerEmail,
    getSeller()?.seller_id,
    order.flag_type,
    flagDate(order.open_flag_date),
    flagDate(order.close_flag_date),
  );
}
