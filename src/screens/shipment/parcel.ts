import { readJson, shipping, type OrderDetails, type Shipping } from '@/core/records';

/** The number under which the one carrier that answers knows the parcel. */
export function trackedNumber(parcel: Shipping | undefined) {
  const isKnown = parcel?.shipping_carrier?.trim().toLowerCase() === 'fedex';
  return (isKnown && parcel.tracking_id?.trim()) || undefined;
}

/** How an artwork travels that was made for an order. */
export const savedParcel = ({ tracking_details }: Pick<OrderDetails, 'tracking_details'>) =>
  readJson(shipping, tracking_details);
