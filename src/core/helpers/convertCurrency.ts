import { config } from '@/core/config';
import { PATIENCE } from '@/core/patience';
import { storage } from '@/device/storage';

type Currency = string | null | undefined;
type Rates = Record<string, number | null | undefined>;

/** The service's rates change once a day; a list of jobs asks for the same ones again and again. */
const KEPT_FOR = 60 * 60 * 1000;

const known = new Map<string, { since: number; rates: Promise<Rates> }>();

const onDevice = (currency: string) => `rates/${currency}`;

async function fetchRates(currency: string): Promise<Rates> {
  const response = await fetch(`${config.exchangeRateUrl}/${encodeURIComponent(currency)}`, {
    signal: AbortSignal.timeout(PATIENCE),
  });
  if (!response.ok) throw new Error(`The rate service answered ${response.status}`);
  const { rates } = await response.json();
  if (!rates) throw new Error('The rate service sent no rates');
  void storage.set(onDevice(currency), JSON.stringify(rates));
  return rates;
}

/** Rates of last week are nearer to the truth than none. */
async function lastRates(currency: string, failure: unknown): Promise<Rates> {
  known.delete(currency);
  const last = await storage.get(onDevice(currency));
  if (!last) throw failure;
  return JSON.parse(last);
}

function ratesOf(currency: string) {
  const kept = known.get(currency);
  if (kept && Date.now() - kept.since < KEPT_FOR) return kept.rates;
  const rates = fetchRates(currency).catch((failure) => lastRates(currency, failure));
  known.set(currency, { since: Date.now(), rates });
  return rates;
}

/**
 * Fails when no rate can be had: an amount in another currency says nothing in this one. Where a currency isn't named,
 * both are the same.
 */
export async function convertCurrency(amount: number, from: Currency, to: Currency): Promise<number> {
  if (!from || !to || from === to) return amount;
  const converted = amount * ((await ratesOf(from))[to] || NaN);
  if (Number.isNaN(converted)) throw new Error(`No rate from ${from} to ${to}`);
  return converted;
}
