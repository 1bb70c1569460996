import type { Response, ServerReply } from '@/core/api';
import type { OrderDetails, OrderForInvoice, SellerDetails } from '@/core/records';

import type { Kind, Price, Terms } from '../rules/price';
import type { Changed, Written } from '../rules/written';

export interface DocumentTerms extends Terms {
  /** The document's number within the order. */
  number: number;
  /** The document as the server has it, when it isn't a new one. */
  edited?: object;
}

/** What a document is made from, of whichever kind. Without any of it, it would go out wrong. */
export interface Around {
  order: OrderDetails;
  seller: SellerDetails;
  summary: OrderForInvoice;
}

export interface Opened<Listed, Its extends DocumentTerms> {
  terms: Its;
  records: Around & Listed;
  /** What the server has of the document; nothing of a new one. */
  stored?: Written;
}

/** What the editor has to know of a kind of documents. `Listed` is what the server has of them in an order. */
export interface Source<Listed, Its extends DocumentTerms> {
  kind: Kind;
  /** Asks the server. `count` is the number of the document that this is about: it may have been deleted elsewhere. */
  read: (order: OrderDetails, count?: number) => Promise<Listed | undefined>;
  /** What the panel knows by now, where it asks for all of it, too. */
  known?: Listed;
  /** `count` is the number of the document to change. */
  termsOf: (records: Around & Listed, count?: number) => Its;
  /** What the form begins with. */
  open: (terms: Its, records: Around & Listed) => Written;
  /** Puts in what the client has done meanwhile. */
  upToDate?: (written: Written, terms: Its) => Written;
  /** What keeps it from being saved. */
  problemOf: (written: Written, price: Price) => string | undefined;
  /** What the client has paid ties it down: nothing of it can be changed any more. */
  isSettled: (newest: Opened<Listed, Its>) => boolean;
  /** What is sent of a change, or why it can't be made as it is. The server's newest is asked for right before. */
  changeOf?: (written: Written, newest: Opened<Listed, Its>, terms: Its) => Changed;
  write: (written: Written, opened: Opened<Listed, Its>) => Promise<Response<ServerReply> | undefined>;
}
