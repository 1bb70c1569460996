import type { Kind } from '../rules/price';

/** A share that was worked out has many digits; one that was picked has at most three. */
export function percentText(percent: number, kind: Kind) {
  if (percent === 0) return '0';
  return `${String(percent).length > 3 ? percent.toFixed(kind === 'quote' ? 1 : 2) : percent}%`;
}
