/*
 * Makes three sales of one seller: one shipped, two confirmed but not yet sent. The shipped sale
 * is written out in full, a copy of it loses all that comes with sending, and the other two build
 * on that copy. Whatever they don't replace, such as the currency, is therefore the first sale's.
 */
import type { BuyArtSale } from '../../src/core/records';
import type { Ago } from '../clock';

import { client } from './clients';

type Sale = BuyArtSale & { seller_id: number };

/** Artworks that clients bought in the marketplace's shop. */
export function sales(ago: Ago, file: (name: string) => string): Sale[] {
  // Renames the client's mobile to receiver_mobile, the name a sale uses for it.
  const buyer = (name: string) => {
    const { user_id, first_name, last_name, mobile } = client(name);
    return { user_id, first_name, last_name, receiver_mobile: mobile };
  };
  // The art_id is the artwork's place in the portfolio, counted from 2001. The dates run in order:
  // accepted 8 days ago, dispatched 6 and shipped 5. The address is JSON in a string, so readers
  // have to parse it.
  const sale: Sale = {
    ...buyer('Hannah'),
    id: 301,
    seller_id: 101,
    order_id: 5017,
    art_id: 2009,
    art_name: 'Morning over Fitzroy',
    image_title: 'Morning over Fitzroy',
    image_description: 'Acrylic on canvas.',
    image_link: file('art/Morning over Fitzroy.png'),
    collection: 'Landscape',
    medium: 'Acrylic',
    width: 90,
    height: 60,
    unit: 'cm',
    amount: 1400,
    currency: 'AUD',
    currency_sign: '$',
    status: 'Shipped',
    created_at: ago(8),
    dispatch_date: ago(6),
    shipped_date: ago(5),
    order_accept_date: ago(8),
    order_reject_date: null,
    shipping_carrier: 'FedEx',
    tracking_id: '794600000017',
    tracking_url: 'https://tracking.test/794600000017',
    notes: 'Packed flat, please open on a table.',
    attachments: file('documents/Shipping label.pdf'),
    shipping_address: JSON.stringify({
      address: '9 River Street',
      apartment: '',
      city: 'Melbourne',
      area: 'Victoria',
      pincode: '3121',
      country: 'Australia',
    }),
    message: 'The bell is broken, please knock.',
  };
  // Clears the shipment fields together, so that no carrier or tracking number remains on a sale
  // that hasn't left.
  const unsent = {
    ...sale,
    status: 'Order Confirmed',
    dispatch_date: null,
    shipped_date: null,
    shipping_carrier: null,
    tracking_id: null,
    tracking_url: null,
    notes: null,
    attachments: null,
  };
  // In the last sale the buyer has to come after the copy, or Hannah's name and number would stay.
  // Its address and message are still those of the first sale.
  return [
    sale,
    {
      ...unsent,
      id: 302,
      order_id: null,
      art_id: 2010,
      art_name: 'River, Evening',
      image_title: 'River, Evening',
      image_link: file('art/River, Evening.png'),
      created_at: ago(1),
    },
    {
      ...unsent,
      ...buyer('Amelie'),
      id: 303,
      order_id: 5021,
      art_id: 2008,
      art_name: 'Map of a Garden',
      image_title: 'Map of a Garden',
      image_description: 'Ink on paper, framed.',
      image_link: file('art/Map of a Garden.png'),
      collection: 'Nature',
      medium: 'Ink',
      width: 40,
      height: 30,
      amount: 260,
      created_at: ago(10),
    },
  ];
}
