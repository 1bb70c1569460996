import type { OrderDetails } from '@/core/records';

import type { Billed } from './rules';

/** What every request knows. */
export interface RequestDialog {
  order: OrderDetails;
  billed: Billed;
  /** The client's name, as the texts say it. */
  client: string;
  /** A code, or an empty text. */
  currency: string;
  close: () => void;
}
