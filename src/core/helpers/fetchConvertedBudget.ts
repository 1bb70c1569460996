import { config } from '@/core/config';
import { PATIENCE } from '@/core/patience';

type Rates = Record<string, number | null | undefined>;

/** The service's rates change once a day; a list of jobs asks for the same ones again and again. */
const KEPT_FOR = 60 * 60 * 1000;

const known = new Map<string, { since: number; rates: Promise<Rates> }>();

async function fetchRates(currency: string): Promise<Rates> {
  const response = await fetch(`${config.exchangeRateUrl}/${encodeURIComponent(currency)}`, {
    signal: AbortSignal.timeout(PATIENCE),
  });
  if (!response.ok) throw new Error(`The rate service answered ${response.status}`);
  const { rates } = await response.json();
  if (!rates) throw new Error('The rate service sent no rates');
  return rates;
}

function ratesOf(currency: string) {
  const kept = known.get(currency);
  if (kept && Date.now() - kept.since < KEPT_FOR) return kept.rates;
  const rates = fetchRates(currency);
  known.set(currency, { since: Date.now(), rates });
  rates.catch(() => known.delete(currency));
  return rates;
}

/** Fails when no rate can be had. */
export async function convertCurrency(amount: number, from: string, to: string): Promise<number> {
  const converted = amount * ((await ratesOf(from))[to] || NaN);
  if (Number.isNaN(converted)) throw new Error(`No rate from ${from} to ${to}`);
  return converted;
}

/** Gives the amount back as it was when it can't be converted. */
export async function fetchConvertedBudget<Amount extends number | string | null | undefined>(
  amount: Amount,
  from: string,
  to: string,
): Promise<number | Amount> {
  try {
    return await convertCurrency(Number(amount), from, to);
  } catch (error) {
    console.log('Error converting currency:', error);
    return amount;
  }
}
