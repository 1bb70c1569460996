import type { OrderDetails, ServerText, Shipping } from '@/core/records';

export interface Parcel extends Omit<Shipping, 'tracking_id'> {
  /** Sellers type it, and digits alone may come as a number. */
  tracking_id?: number | ServerText;
}

/** The number under which the one carrier that answers knows the parcel. */
export function trackedNumber(parcel: Parcel | null | undefined) {
  const isKnown = (parcel?.shipping_carrier ?? '').trim().toLowerCase() === 'fedex';
  return (isKnown && String(parcel?.tracking_id ?? '').trim()) || undefined;
}

/** How an artwork travels that was made for an order. */
export const savedParcel = ({ tracking_details }: Pick<OrderDetails, 'tracking_details'>) =>
  readJson(shipping, tracking_details);
