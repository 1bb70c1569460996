import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import { convertCurrency } from '@/core/helpers';
import type { Offer, OrderDetails } from '@/core/records';
import { getState } from '@/core/store';
import { compareMoney, money, total as sum } from '@/domain/money';
import type { Price } from '@/screens/documents';

import { countOf, offerId } from '../counts';

import type { OfferTerms, Records } from './rules/terms';

type Sum = Pick<Offer, 'total' | 'currency'>;

/** Without an exchange rate nobody can tell, and no advice is better than a wrong one. */
async function isUnderBudget(offers: Sum[], { job_budget, job_currency }: OrderDetails) {
  try {
    const prices = offers.map(({ total, currency }) =>
      convertCurrency(Number(money(total)), currency, job_currency),
    );
    return compareMoney(sum(await Promise.all(prices)), job_budget) < 0;
  } catch (error) {
    console.log('Error converting budget:', error);
    return false;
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
    const others = offers.filter((offer) => countOf(offer) !== terms.number);
    const isLow = !money(total).eq(0) && (await isUnderBudget([...others, { total, currency }], order));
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
