import { dayjs, serverDate } from '@/core/dates';
import type { Transaction } from '@/core/records';
import { money, percentOf, shownAmount } from '@/domain/money';

const dollars = ['AUD', 'NZD', 'USD'];

/** Sellers take a "$" for their own. */
function signOf(currency: Transaction['currency'], ownCurrency: Transaction['currency']) {
  if (currency === 'GBP') return '£';
  return currency === ownCurrency && dollars.includes(currency ?? '') ? '$' : (currency ?? '');
}

/** Ten percent on top of the price. */
const WITH_GST = 1.1;

/** What a row shows of a payment: the artist's own money, and the GST in a line of its own. */
export function amountsOf(
  { amount, currency, tax, is_seller_gst_register: gst }: Transaction,
  ownCurrency: Transaction['currency'],
) {
  const sign = signOf(currency, ownCurrency);
  if (gst !== 1) return { own: `${sign} ${shownAmount(amount)}` };
  const own = money(amount).div(WITH_GST);
  return {
    own: `${sign} ${shownAmount(own)}`,
    gst: `${sign}  ${shownAmount(percentOf(own, tax))}`,
    rate: `${tax ?? 0}%`,
  };
}

/** The first word of a client's name and the initial of the second. */
export function shortName(name: Transaction['buyer_name']) {
  const [first = '', second] = (name ?? '').trim().split(/\s+/);
  return second ? `${first} ${[...second][0]}` : first;
}

/** "RELEASED" and "released" give "Released". */
export const statusWord = (word: Transaction['type']) =>
  (word ?? '').charAt(0).toUpperCase() + (word ?? '').slice(1).toLowerCase();

/** Days as "YYYY-MM-DD"; empty where none was chosen. */
export interface Dates {
  start: string;
  end: string;
}

export const anyDate: Dates = { start: '', end: '' };

/** Why payments can't be looked up between these dates; nothing when they can. */
export function wrongDates({ start, end }: Dates) {
  if (!start || !end) return 'Please select date for filter';
  if (start === end) return 'Start and End Date cannot be same';
  return start > end ? 'Start Date cannot be greater than End Date' : undefined;
}

export const paidOn = (date: Transaction['payment_date']) => serverDate(date)?.format('DD-MMM-YYYY') ?? '';

/** No payment is made later. */
export const endOfToday = () => dayjs().endOf('day').toDate();
