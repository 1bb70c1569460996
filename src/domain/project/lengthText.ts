import type { Amount, ServerText } from '@/core/records';

/** Clients write "3m" as well as 3 with the unit beside it. Nothing known gives the empty text. */
export function lengthText(length: Amount | undefined, unit: ServerText | undefined) {
  const text = length ? String(length) : '';
  return text && unit && !text.includes(unit) ? text + unit : text;
}
