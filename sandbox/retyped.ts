import { number, text } from '../src/core/records';

type Row = Record<string, unknown>;

/** Fields whose exact kind decides something in the app. */
const exact = ['seller_role', 'subscription_role', 'total_conversation', 'has_old_invoice'];

const asText = (value: unknown) => (typeof value === 'number' ? String(value) : value);

const isAmount = (name: string) => /amount|budget|price|total/.test(name);

function other(value: unknown, kind: unknown, name: string): unknown {
  // 0 and 1 are mostly flags, which always come as numbers.
  if (typeof value === 'number')
    return kind === number || isAmount(name) || value > 1 ? String(value) : value;
  if (typeof value !== 'string') return value;
  if (/^[1-9]\d{0,14}$/.test(value)) return kind === text ? Number(value) : value;
  return /^[[{]/.test(value) ? JSON.stringify(JSON.parse(value, (_, its) => asText(its))) : value;
}

/**
 * An answer as the server sends it at its worst: figures as texts, and people's words that are all digits as
 * numbers. `kind` is the table that the app reads it by.
 */
export function retyped(value: unknown, kind: any, field = ''): unknown {
  if (Array.isArray(value)) return value.map((row) => retyped(row, kind?.[0]));
  if (typeof value !== 'object' || value === null) return other(value, kind, field);
  const fields = Object.entries(value as Row).map(([name, its]) => [
    name,
    exact.includes(name) ? its : retyped(its, kind?.[name], name),
  ]);
  return Object.fromEntries(fields);
}
