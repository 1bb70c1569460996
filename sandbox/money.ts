/*
 * Reads amounts as exact decimals and rounds only on the way out.
 */
import { Big } from 'big.js';

type Value = number | string | null | undefined | Big;

/** Server amounts are decimals; an empty one counts as nothing. */
export const decimal = (value: Value) => {
  const text = String(value ?? '').trim();
  // Text that isn't a plain number, such as "1,200", counts as zero too.
  return /^-?\d*\.?\d+$/.test(text) ? new Big(text) : new Big(0);
};

/**
 * Halves go away from zero: 2.345 becomes 2.35.
 */
export const cents = (value: Value) => Number(decimal(value).toFixed(2, Big.roundHalfUp));

export const sum = (values: Value[]) =>
  values.reduce<Big>((total, value) => total.plus(decimal(value)), new Big(0));

/**
 * 1234.5 is written "1,234.50".
 */
export const written = (value: Value) => cents(value).toLocaleString('en-AU', { minimumFractionDigits: 2 });
