import { convertCurrency, returnFormattedAmount } from '@/core/helpers';
import type { Amount, ServerText } from '@/core/records';

import { amountText, isNothing, money } from '../money';

type Currency = ServerText | undefined;

/** A client who named no currency means the seller's. */
export const budgetText = (budget: Amount, currency: Currency, sellerCurrency: Currency) =>
  `${currency || sellerCurrency || ''} ${returnFormattedAmount(budget ?? '')}`.trim();

/** The budget in the seller's currency, or null when it is in that already or no rate can be had. */
export async function approximateBudget(budget: Amount | undefined, from: Currency, to: Currency) {
  if (isNothing(budget) || !from || !to || from === to) return null;
  try {
    return amountText(await convertCurrency(money(budget).toNumber(), from, to));
  } catch (error) {
    console.log('Error converting budget:', error);
    return null;
  }
}
