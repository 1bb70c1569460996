/*
 * Builds the whole data set of the sandbox in memory for one given moment and one site address.
 * createData first fills the tables that stand alone, such as accounts, jobs and reviews, and
 * leaves those around orders empty. addOrders then pushes orders, messages, offers and payments
 * into the same object, using its accounts, its id counter and its file addresses.
 */
import type { Job } from '../../src/core/records';
import { daysBefore } from '../clock';

import type { Account } from './accounts';
import { accounts } from './accountSeeds';
import type { Invoice, Offer, Quote } from './documents';
import { jobs, type JobMark } from './jobs';
import { meetings } from './meetings';
import { notifications } from './notifications';
import { addOrders } from './orders';
import type { Message, Order } from './orders/order';
import type { Payment, PaymentRequest, Tip } from './payments';
import { portfolio } from './portfolio';
import { profileTables } from './profile';
import { reviewTables } from './reviews';
import { sales } from './sales';
import { toolTables } from './sellerTools';

/**
 * Extending the return types means that a table added to sellerTables or portfolio is typed here
 * without another entry.
 */
interface Tables extends ReturnType<typeof sellerTables>, ReturnType<typeof portfolio> {
  orders: Order[];
  messages: Message[];
  offers: Offer[];
  quotes: Quote[];
  invoices: Invoice[];
  payments: Payment[];
  paymentRequests: PaymentRequest[];
  tips: Tip[];
  jobs: Job[];
  savedJobs: JobMark[];
  archivedJobs: JobMark[];
  /** Jobs to whose clients a seller bought access. */
  purchases: JobMark[];
  reports: { id: number; [field: string]: unknown }[];
}

export interface Data extends Tables {
  accounts: Account[];
  /** Uploaded files by name. */
  files: Map<string, Buffer>;
  /** The seller who asked last. */
  lastSeller?: number;
  nextId: () => number;
  /** The address of a file of this sandbox. */
  file: (name: string) => string;
}

/** What belongs to a seller's business beside orders, jobs and pictures. */
function sellerTables(now: Date, file: (name: string) => string) {
  const ago = daysBefore(now);
  return {
    ...reviewTables(ago, file),
    ...profileTables(ago),
    ...toolTables(ago),
    sales: sales(ago, file),
    notifications: notifications(ago, file),
    events: meetings(now, file),
  };
}

/** The marketplace as it stands at each start. */
export function createData(now: Date, site: string): Data {
  // The first id given is 20001, above the order ids written by hand and the 10000 to 14999 of the
  // busy seller.
  let lastId = 20_000;
  // Each segment is encoded by itself so that the slashes survive: 'samples/site visit.ics' ends
  // in samples/site%20visit.ics.
  const file = (name: string) => `${site}/files/${name.split('/').map(encodeURIComponent).join('/')}`;
  const data: Data = {
    accounts: accounts(now, file),
    orders: [],
    messages: [],
    offers: [],
    quotes: [],
    invoices: [],
    payments: [],
    paymentRequests: [],
    tips: [{ id: 1, order_id: 5005, currency: 'AUD', amount: 50, artist_amount: 47.5 }],
    jobs: jobs(now, file),
    savedJobs: [{ id: 801, seller_id: 101, job_id: 702 }],
    archivedJobs: [{ id: 811, seller_id: 101, job_id: 711 }],
    purchases: [],
    reports: [],
    ...sellerTables(now, file),
    ...portfolio(now, file),
    files: new Map(),
    nextId: () => ++lastId,
    file,
  };
  // Must come after the object is complete, since it looks up accounts and draws ids from it.
  addOrders({ data, now });
  return data;
}
