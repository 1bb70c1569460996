import type { Amount, SellerDetails } from '@/core/records';

import { amountError, storedIn, textsIn } from '../common';

/** Stands for a price that the seller types. */
export const FEEDBACK = 'feedback';

/** The spans to choose from, and the seller's own price where that is chosen. */
export function pricesFor(sign: string, chosen: Amount) {
  const spans = [
    `Under ${sign}500`,
    `${sign}500 - ${sign}1,000`,
    `${sign}1,000 - ${sign}2,000`,
    `${sign}2,000+`,
  ];
  const own = chosen && chosen !== FEEDBACK && !spans.includes(String(chosen)) ? [String(chosen)] : [];
  return [...spans, { value: FEEDBACK, label: 'Leave Your Feedback' }, ...own];
}

/** What was typed of a price like "$ 750". */
export const ownAmount = (price: Amount, sign: string) =>
  String(price).startsWith(`${sign} `) ? String(price).slice(sign.length + 1) : '';

/** Why the seller's own price can't be saved, if there is one. */
export function ownPriceError(price: Amount, sign: string) {
  const own = ownAmount(price, sign);
  return own ? amountError(own) : undefined;
}

const paints = ['Brush', 'Aerosol'];

/** The server keeps one list of tools; two of them have a box of their own. */
export function toolsIn(seller: SellerDetails | undefined) {
  const tools = textsIn((storedIn(seller?.mural_paint_tools) as { tools?: unknown } | null)?.tools);
  return {
    paints: tools.filter((tool) => paints.includes(tool)),
    customTools: tools.filter((tool) => !paints.includes(tool)),
  };
}
