import type { Amount, ServerDate, ServerText } from './values';

/** The marketplace sets the last two; "cancelled" comes in any letter case. */
export type SaleStatus =
  'Order Confirmed' | 'Ready to Dispatch' | 'Shipped' | 'Order Delivered' | 'cancelled';

interface SoldArtwork {
  art_id?: number | null;
  art_name?: ServerText;
  image_title?: ServerText;
  image_description?: ServerText;
  image_link?: ServerText;
  /** Names joined by commas, as is the next. */
  collection?: ServerText;
  medium?: ServerText;
  width?: Amount;
  height?: Amount;
  unit?: ServerText;
}

/** How an artwork is on its way, as the seller tells it. */
export interface Shipping {
  shipped_date?: ServerDate;
  shipping_carrier?: ServerText;
  tracking_id?: ServerText;
  tracking_url?: ServerText;
  notes?: ServerText;
  /** File links joined by commas. */
  attachments?: ServerText;
}

interface Delivery {
  /** `ShippingAddress` as text. */
  shipping_address?: ServerText;
  message?: ServerText;
  receiver_mobile?: ServerText;
}

/** An artwork that a client bought in the marketplace's shop. */
export interface BuyArtSale extends SoldArtwork, Shipping, Delivery {
  id: number;
  /** Not every sale has an order. */
  order_id?: number | '' | null;
  user_id?: number;
  seller_id?: number;
  first_name?: ServerText;
  last_name?: ServerText;
  amount?: Amount;
  currency?: ServerText;
  currency_sign?: ServerText;
  status?: ServerText;
  created_at?: ServerDate;
  dispatch_date?: ServerDate;
  order_accept_date?: ServerDate;
  order_reject_date?: ServerDate;
}
