/** What one US dollar is worth. */
const worth: Record<string, number> = {
  USD: 1,
  AUD: 1.5,
  CAD: 1.36,
  EUR: 0.92,
  GBP: 0.79,
  NZD: 1.64,
  SGD: 1.35,
  INR: 83.1,
  JPY: 150,
  AED: 3.67,
  CHF: 0.88,
  DKK: 6.86,
  HKD: 7.8,
  MXN: 17.1,
  NOK: 10.5,
  SEK: 10.4,
  ZAR: 18.7,
  MYR: 4.7,
  PHP: 56,
  THB: 35.8,
};

export function rates(currency: string) {
  const base = worth[currency.toUpperCase()];
  if (!base) return undefined;
  return {
    result: 'success',
    base_code: currency.toUpperCase(),
    rates: Object.fromEntries(
      Object.entries(worth).map(([code, value]) => [code, Number((value / base).toFixed(6))]),
    ),
  };
}
