import { always, amount, date, number, text, type Of } from './fields';

/** The marketplace sets the last two; "cancelled" comes in any letter case. */
export type SaleStatus =
  'Order Confirmed' | 'Ready to Dispatch' | 'Shipped' | 'Order Delivered' | 'cancelled';

const soldArtwork = {
  art_id: number,
  art_name: text,
  image_title: text,
  image_description: text,
  image_link: text,
  /** Names joined by commas, as is the next. */
  collection: text,
  medium: text,
  width: amount,
  height: amount,
  unit: text,
};

/** How an artwork is on its way, as the seller tells it. */
export type Shipping = Of<typeof shipping>;
export const shipping = {
  shipped_date: date,
  shipping_carrier: text,
  tracking_id: text,
  tracking_url: text,
  notes: text,
  /** File links joined by commas. */
  attachments: text,
};

/** Where a client wants an artwork sent. */
export type ShippingAddress = Of<typeof shippingAddress>;
export const shippingAddress = {
  address: text,
  apartment: text,
  city: text,
  area: text,
  pincode: text,
  country: text,
  receiver_mobile: text,
  message_description: text,
};

const delivery = {
  /** `ShippingAddress` as JSON. */
  shipping_address: text,
  message: text,
  receiver_mobile: text,
};

/** An artwork that a client bought in the marketplace's shop. */
export type BuyArtSale = Of<typeof buyArtSale>;
export const buyArtSale = {
  ...soldArtwork,
  ...shipping,
  ...delivery,
  id: always(number),
  /** Not every sale has an order. */
  order_id: number,
  user_id: number,
  seller_id: number,
  first_name: text,
  last_name: text,
  amount,
  currency: text,
  currency_sign: text,
  status: text,
  created_at: date,
  dispatch_date: date,
  order_accept_date: date,
  order_reject_date: date,
};
