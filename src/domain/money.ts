import { Big } from 'big.js';

import { returnFormattedAmount } from '@/core/helpers';
import type { Amount, ServerText } from '@/core/records';

import { isSignOf } from './currencySigns';

/** Amounts are decimal, so that cents neither vanish nor appear. Halves are rounded away from zero. */
export type Money = Big;

/** "12 50" isn't 1250, nor are two cells of a table one amount. */
const GROUPED_BY_BLANKS = /^-?[1-9]\d{0,2}(\s\d{3})+([.,]\d*)?$/;
const GROUPED_BY_COMMAS = /^-?[1-9]\d{0,2}(,\d{3})+(\.\d*)?$/;
const GROUPED_AS_IN_INDIA = /^-?[1-9]\d?(,\d\d)+,\d{3}(\.\d*)?$/;
const GROUPED_AS_IN_SWITZERLAND = /^-?[1-9]\d{0,2}(['’]\d{3})+([.,]\d*)?$/;
const GROUPED_BY_DOTS = /^-?[1-9]\d{0,2}(\.\d{3})+,\d*$/;

/**
 * The digits of an amount as people type it and as the server sends it: "12,50" and "12.50", "1,200.00", "1.200,00"
 * and "1'200.00", "1,25,000". Null when it isn't an amount.
 */
export function plainAmount(typed: string): string | null {
  let text = typed.trim();
  if (GROUPED_BY_BLANKS.test(text)) text = text.replace(/\s/g, '');
  else if (GROUPED_BY_COMMAS.test(text) || GROUPED_AS_IN_INDIA.test(text)) text = text.replace(/,/g, '');
  else if (GROUPED_AS_IN_SWITZERLAND.test(text)) text = text.replace(/['’]/g, '');
  else if (GROUPED_BY_DOTS.test(text)) text = text.replace(/\./g, '');
  text = text.replace(',', '.');
  return /^-?(\d+(\.\d*)?|\.\d+)$/.test(text) ? text.replace(/\.$/, '') : null;
}

/** Invisible, so that a field goes on showing what was typed; and nothing reads an amount with it. */
const UNCLEAR = '\u2060';

/** Besides that one, those that mark a text's direction and places to break it, which copied amounts bring along. */
const INVISIBLE = /[\u200b-\u200f\u202a-\u202e\u2060-\u2069]/g;

/** All that is neither digits nor between them, with the dot of "Rs." but not that of "$.50". */
const WORDS = /[^\d\s.,'’/–—-]+(?:\s+[^\d\s.,'’/–—-]+)*(?:(?<=[a-z])\.)?/gi;

/**
 * Money that is typed in a currency, as the rest of the app reads it, or what was typed, when that is no amount. No
 * more than two digits are cents: the dot in "1.250" separates thousands. In "269.0975" it could be either. In sizes,
 * and in what the server sends, decimals follow.
 */
export function typedMoney(typed: string, currency?: ServerText): string {
  const text = typed.replace(INVISIBLE, '');
  const digits = text
    .replace(WORDS, (word) => (isSignOf(currency, word) ? '¤' : word))
    .replace(/\s+/g, ' ')
    .replace(/(?<!\d) | (?!\d)/g, '')
    // Not from within: "12€50" isn't 1250.
    .replace(/^(-?)¤/, '$1')
    // There may be no cents, as in "1250.- CHF" and "25000/-".
    .replace(/¤?([.,/][-–—]+)?¤?$/, '');
  if (/^-?[1-9]\d{0,2}[.,]\d{4,}$/.test(digits)) return UNCLEAR + text;
  const grouped = /^-?[1-9]\d{0,2}(\.\d{3})+$/.test(digits);
  return plainAmount(grouped ? digits.replace(/\./g, '') : digits) ?? text;
}

/** Why `typedMoney` gave no amount, where the seller may not see it. */
export function moneyError(amount: string, currency?: ServerText) {
  if (amount.startsWith(UNCLEAR)) return 'Please enter no more than two decimals';
  const signs = amount.match(WORDS)?.filter((word) => isSignOf(undefined, word));
  const other = signs?.find((sign) => !isSignOf(currency, sign));
  return other && `Please enter an amount in ${currency}, not in ${other}`;
}

/**
 * A size that is typed, likewise. A wall of "3,255" m is as high as the laser says, and many keypads have no dot: in
 * metres and feet decimals follow a single comma. Nobody measures thousandths of centimetres and inches.
 */
export const typedSize = (typed: string, unit: string) =>
  unit === 'm' || unit === 'ft' ? typed.replace(/^([^.,]*),([^.,]*)$/, '$1.$2') : typed;

export function readAmount(typed: string): Money | null {
  const plain = plainAmount(typed);
  return plain === null ? null : new Big(plain);
}

/** A missing or unreadable amount counts as nothing. */
export function money(amount: Amount | Money | undefined): Money {
  if (typeof amount === 'string') return readAmount(amount) ?? new Big(0);
  const known = typeof amount === 'number' ? Number.isFinite(amount) : amount;
  return new Big(known && amount ? amount : 0);
}

type Sum = Parameters<typeof money>[0];

/** Where there is no amount the server sends nothing or 0, also as its text. */
export const isNothing = (amount: Sum) => money(amount).eq(0);

export const toCents = (amount: Sum) => money(amount).round(2, Big.roundHalfUp);

export const total = (amounts: Sum[]) =>
  amounts.reduce<Money>((sum, each) => sum.plus(money(each)), new Big(0));

export const percentOf = (amount: Sum, percent: Sum) => money(amount).times(money(percent)).div(100);

/** Below 0, 0 or above 0, like a sorting function; half a cent makes no difference. */
export const compareMoney = (a: Sum, b: Sum) => toCents(a).cmp(toCents(b));

/** Always with two decimals. */
export const amountText = (amount: Sum) => toCents(amount).toFixed(2);

/** As people read it: "1,234.50". */
export const shownAmount = (amount: Sum) => returnFormattedAmount(amountText(amount));
