import type { Id } from '@/core/api';
import type { BuyArtSale, OrderDetails, Shipping } from '@/core/records';
import { isSoldArtwork } from '@/domain/orderFacts';

import { savedParcel } from '../parcel';

/** What the seller sends to a client. */
export interface Shipment {
  /** The sale that keeps how it travels; an artwork that was made for an order has none. */
  saleId?: Id;
  /** In its conversation the client is told. Not every sale has one. */
  orderId?: Id;
  firstName: string;
  /** As it was saved last. */
  parcel: Shipping | undefined;
}

const nameOf = ({ first_name }: Pick<OrderDetails | BuyArtSale, 'first_name'>) => (first_name ?? '').trim();

export const shipmentOfSale = (sale: BuyArtSale): Shipment => ({
  saleId: sale.id,
  orderId: sale.order_id ?? undefined,
  firstName: nameOf(sale),
  parcel: sale,
});

/** The sale's record may be missing: the order knows its number. */
export const shipmentOfOrder = (order: OrderDetails, sale: BuyArtSale | undefined): Shipment => ({
  saleId: isSoldArtwork(order) ? order.sold_product_id! : undefined,
  orderId: order.order_id,
  firstName: nameOf(order),
  parcel: isSoldArtwork(order) ? sale : savedParcel(order),
});
