import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { convertCurrency } from '@/core/helpers';
import type { Amount } from '@/core/records';
import { getState } from '@/core/store';
import { compareMoney, money, total as sum } from '@/domain/money';
import type { Price } from '@/screens/documents';

import { countOf, offerId } from '../counts';

import type { OfferTerms, Records } from './rules/terms';

async function fetchConvertedBudget(amount: Amount, from: string, to: string) {
  if (!from || !to || from === to) return amount;
  try {
    return await convertCurrency(Number(money(amount)), from, to);
  } catch (error) {
    console.log('Error converting budget:', error);
    return amount;
  }
}

interface Asked {
  price: Price;
  currency: string;
  terms: OfferTerms;
  records: Records;
}

/** Whether all offers of the order, this one included, come to less than the client would spend. */
export function useBudgetNudge({ price, currency, terms, records }: Asked) {
  const total = price.total.toFixed();
  const [showBudgetNudge, setShowBudgetNudge] = useState(false);
  const newest = useRef(0);

  const checkCurrencyConversion = useEffectEvent(async () => {
    const check = ++newest.current;
    const { order, offers } = records;
    const budgetCurrency = order.job_currency ?? '';
    const others = offers.filter((offer) => countOf(offer) !== terms.number);
    const prices = [...others, { total, currency }].map((offer) =>
      fetchConvertedBudget(offer.total ?? 0, offer.currency ?? '', budgetCurrency),
    );
    const isLow = money(total).eq(0)
      ? false
      : compareMoney(sum(await Promise.all(prices)), order.job_budget) < 0;
    if (check !== newest.current) return;
    if (isLow && !showBudgetNudge) {
      const { sellerDetails } = getState();
      MixPanelTrack.offerBudgetNudgeTrack(
        sellerDetails,
        order.order_id,
        offerId(order.order_id, terms.number),
      );
    }
    setShowBudgetNudge(isLow);
  });

  useEffect(() => void checkCurrencyConversion(), [total, currency]);

  return showBudgetNudge;
}
