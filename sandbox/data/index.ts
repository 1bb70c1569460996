import { accounts, type Account } from './accounts';
import type { Invoice, Offer, Quote } from './documents';
import { addOrders } from './orders';
import type { Message, Order } from './orders/order';
import type { Payment, Tip } from './payments';

export interface Data {
  accounts: Account[];
  orders: Order[];
  messages: Message[];
  offers: Offer[];
  quotes: Quote[];
  invoices: Invoice[];
  payments: Payment[];
  tips: Tip[];
  /** Uploaded files by name. */
  files: Map<string, Buffer>;
  nextId: () => number;
}

/** The marketplace as it stands at each start. */
export function createData(now: Date, site: string): Data {
  let lastId = 20_000;
  const data: Data = {
    accounts: accounts(now, site),
    orders: [],
    messages: [],
    offers: [],
    quotes: [],
    invoices: [],
    payments: [],
    tips: [{ id: 1, order_id: 5005, currency: 'AUD', amount: 50, artist_amount: 47.5 }],
    files: new Map(),
    nextId: () => ++lastId,
  };
  addOrders({
    data,
    now,
    file: (name) => `${site}/files/${name.split('/').map(encodeURIComponent).join('/')}`,
  });
  return data;
}
