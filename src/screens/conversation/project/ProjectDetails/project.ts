import type { BuyerContact, Job, OrderDetails } from '@/core/records';

/** What the sheet shows, put together by its host. */
export interface Project {
  order: OrderDetails | undefined;
  buyer: BuyerContact | undefined;
  dummyOrder: boolean;
  /** The order lies outside the seller's membership: most of its texts are masked. */
  blocked: boolean;
  /** Money has come in, or the client bought a finished artwork. */
  paid: boolean;
  /** Missing where the client can't be called. */
  callClient: (() => void) | undefined;
  /** Asks before it leaves the app. */
  showOnMap: (place: string) => void;
}

export interface JobProject extends Project {
  job: Job;
  order: OrderDetails;
}
