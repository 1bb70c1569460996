import type { ServerText } from '@/core/records';

/** What people write for currencies besides their codes, in capitals and without blanks and dots. */
const signs: Record<string, string> = {
  AED: 'DH DHS',
  AUD: '$ A$ AU$',
  CAD: '$ C$ CA$',
  CHF: 'FR SFR',
  DKK: 'KR',
  EUR: '€',
  GBP: '£',
  HKD: '$ HK$',
  INR: '₹ RS',
  JPY: '¥ JP¥',
  MXN: '$ MX$',
  NOK: 'KR',
  NZD: '$ NZ$',
  SEK: 'KR',
  SGD: '$ S$ SG$',
  USD: '$ US$',
};

const isOf = (currency: string, mark: string) =>
  ['', ...(signs[currency]?.split(' ') ?? [])].includes(mark.replace(currency, ''));

/** Whether this stands for the currency, as "Rs." and "AUD $" do. Where none is known yet, for any. */
export function isSignOf(currency: ServerText | undefined, written: string) {
  const mark = written.toUpperCase().replace(/[\s.]/g, '');
  return currency ? isOf(currency, mark) : Object.keys(signs).some((each) => isOf(each, mark));
}
