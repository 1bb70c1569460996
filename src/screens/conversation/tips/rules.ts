import type { OrderDetails, SellerDetails } from '@/core/records';
import { wholeWords } from '@/domain/contactFilter';

import { isExempt } from '../sending/rules';

const keyWrodsList = {
  call: ['call', 'ring me', 'phone', 'mobile'],
  visit: ['site visit', 'Address'],
  contact: ['email'],
  meeting: ['schedule a meeting', 'google event', 'meeting', 'zoom'],
  termsConditon: ['PayPal', 'venmo', 'my bank details', 'cash', 'BSB', 'Sort code'],
};

export type KeywordType = keyof typeof keyWrodsList;

const kinds = Object.keys(keyWrodsList) as KeywordType[];
const patterns = kinds.map((kind) => [kind, wholeWords(keyWrodsList[kind])] as const);

interface Tips {
  showing?: KeywordType;
  /** Shown since the text was last empty: they don't come back by themselves. */
  shown: readonly KeywordType[];
}

export const noTips: Tips = { shown: [] };

/** The tips after the text has changed. One shows at a time: the last one that its words have called up. */
export function tipsFor(text: string, tips: Tips, isDismissed: (kind: KeywordType) => boolean): Tips {
  if (text === '') return noTips;
  let { showing, shown } = tips;
  for (const [kind, pattern] of patterns) {
    if (!pattern.test(text)) {
      if (showing === kind) showing = undefined;
    } else if (!shown.includes(kind) && !isDismissed(kind)) {
      showing = kind;
      shown = [...shown, kind];
    }
  }
  return { showing, shown };
}

/** Nobody needs reminding whose client has paid or may be met elsewhere. `paid` also for a sold artwork. */
export const tipsApply = (
  seller: SellerDetails | undefined,
  order: Pick<OrderDetails, 'purchased'> | undefined,
  paid: boolean,
) => !paid && seller?.seller_role !== 1 && !isExempt(seller, order);
