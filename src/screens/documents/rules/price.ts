import type { Amount, DocumentName } from '@/core/records';
import { checkCommissionSlabs, hasSlabs } from '@/domain/commissionSlabs';
import { figuresOf, type Figures } from '@/domain/figures';
import { money, total } from '@/domain/money';

import type { Written } from './written';

/** Newer orders have offers. Before, they had quotes, which became invoices. */
export type Kind = DocumentName['kind'];

/** What decides how a price is made up, besides the price itself. */
export interface Terms {
  kind: Kind;
  isGstAvailable: boolean;
  taxPercent: Amount;
  /** The marketplace's part in percent. */
  commission: Amount;
  /** The part follows from the price instead, in currencies that have slabs. */
  followsPrice: boolean;
}

type Priced = Pick<Written, 'lines' | 'currency' | 'isGstRegistered'>;

export interface Price extends Figures {
  currency: string;
  commissionPercent: number;
  /** There is GST, on the whole or on the marketplace's part. */
  hasGst: boolean;
}

export function priceOf({ lines, currency, isGstRegistered }: Priced, terms: Terms): Price {
  const subTotal = total(lines.map(({ amount }) => amount));
  const hasGst = terms.isGstAvailable && !money(terms.taxPercent).eq(0);
  const commissionPercent =
    terms.followsPrice && hasSlabs(currency)
      ? checkCommissionSlabs(Number(subTotal), currency)
      : Number(money(terms.commission));
  const gst = hasGst ? { percent: terms.taxPercent, isRegistered: isGstRegistered } : undefined;
  return { ...figuresOf(subTotal, commissionPercent, gst), currency, commissionPercent, hasGst };
}
