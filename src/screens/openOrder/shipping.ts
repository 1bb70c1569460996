import type { OrderDetails, ScanEvent } from '@/core/records';
import { CategoryId } from '@/domain/categories';
import { isPresent } from '@/domain/orderFacts';

/** The sale of a finished artwork, as far as its shipment goes. */
export interface Sale {
  /** Sellers type it, and digits alone may come as a number. */
  tracking_id?: string | number | null;
  shipping_carrier?: string | null;
  order_accept_date?: string | null;
  order_reject_date?: string | null;
  shipped_date?: string | null;
}

export interface Shipment {
  trackingId: string;
  trackingHistory: ScanEvent[];
}

const isOf = ({ category_id, job_category_id }: OrderDetails, category: number) =>
  Number(category_id) === category || Number(job_category_id) === category;

/** Whether the client waits for the seller to say how the artwork travels. */
export function checkUpdateShippingShowCondition(order: OrderDetails, sale: Sale | undefined, paid: boolean) {
  if (!isPresent(order.sold_product_id) || !sale) {
    return isOf(order, CategoryId.canvas) && paid && order.tracking_details === null;
  }
  const isDecided = sale.order_accept_date !== null || sale.order_reject_date !== null;
  return sale.shipped_date === null && (order.is_wc_order !== 1 || isDecided);
}

/** The number under which the one carrier that answers knows the parcel. */
export function trackedNumber(shipment: Pick<Sale, 'tracking_id' | 'shipping_carrier'> | null | undefined) {
  const isKnown = shipment?.shipping_carrier?.trim().toLowerCase() === 'fedex';
  return (isKnown && String(shipment.tracking_id ?? '').trim()) || undefined;
}

export function savedShipment({ tracking_details }: OrderDetails) {
  try {
    return JSON.parse(tracking_details || 'null') as Pick<Sale, 'tracking_id' | 'shipping_carrier'> | null;
  } catch {
    return null;
  }
}

interface Tracking {
  tracking?: {
    output?: { completeTrackResults?: { trackResults?: { scanEvents?: ScanEvent[] }[] }[] };
  };
}

export const scansOf = (reply: unknown) =>
  (reply as Tracking | undefined)?.tracking?.output?.completeTrackResults?.[0]?.trackResults?.[0]
    ?.scanEvents ?? [];
