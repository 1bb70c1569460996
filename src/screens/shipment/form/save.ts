import { ApiCall, rowsOf, type ShippingUpdate } from '@/core/api';
import type { Once } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { ChatMessage } from '@/core/records';
import { newestOf, standsAmong, type Written } from '@/domain/sentMessages';

import { savedParcel } from '../parcel';

import { isSaved } from './rules';
import type { Shipment } from './shipment';

function write({ saleId, orderId }: Shipment, update: ShippingUpdate) {
  const now = new Date().toISOString();
  const dated = { ...update, [update.status === 'Shipped' ? 'shipped_date' : 'dispatch_date']: now };
  if (saleId !== undefined) return ApiCall.updateOrderTrackingStatus(dated, saleId);
  const { attachments, ...rest } = dated;
  return ApiCall.updateTrackingDetails(orderId!, {
    tracking_details: attachments ? { ...rest, attachments } : rest,
  });
}

async function hasArrived({ saleId, orderId }: Shipment, update: ShippingUpdate) {
  if (saleId !== undefined) {
    const sales = rowsOf(await ApiCall.getSoldProductDetails(saleId));
    return sales && isSaved(update, sales[0]);
  }
  const orders = rowsOf(await ApiCall.getOrderDetails(orderId!));
  return orders && isSaved(update, orders[0] && savedParcel(orders[0]));
}

/** Gives something when the server has it; otherwise the seller has been told why not. */
export const saveShipment = (once: Once, shipment: Shipment, update: ShippingUpdate) =>
  once({
    content: update,
    isRepeatable: true,
    write: () => write(shipment, update),
    hasArrived: () => hasArrived(shipment, update),
  });

const PAGE_SIZE = 20;
const UNTOLD = 'The shipment has been saved, but your client couldn’t be told of it. Please try again.';

/** As `saveShipment`. */
export async function tellClient(once: Once, order_id: NonNullable<Shipment['orderId']>, notice: Written) {
  const newest = async (known?: ChatMessage[]) =>
    rowsOf(await ApiCall.getConversationByOrderV2(order_id, 1, PAGE_SIZE), known);
  const before = await newest();
  // Without the conversation nobody could tell afterwards whether the notice is in it.
  if (!before) return void ShowMessage.message(UNTOLD);
  return once({
    part: 'notice',
    content: notice,
    trace: { ...notice, after: newestOf(before), alike: 0 },
    write: () =>
      ApiCall.sendMessageV2({
        order_id,
        message_from: 'S',
        ...notice,
        sent_via: 'mobile_app',
        paid_order: true,
      }),
    async hasArrived(sent) {
      const rows = await newest(before);
      return rows && standsAmong(rows, sent);
    },
    failure: UNTOLD,
    refusal: () => UNTOLD,
  });
}
