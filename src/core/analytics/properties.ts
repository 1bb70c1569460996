import { plainDigits } from '@/core/helpers/plainDigits';
import type { SellerDetails } from '@/core/records';

import { roleName } from './sellerFacts';

/** The parts from which the tables of events are written. Arguments count from 1. */
type Args = readonly unknown[];
type Seller = SellerDetails | undefined;

/** The reports tell "undefined" and "null" apart from an empty text. */
export const text = (value: unknown): string =>
  Array.isArray(value) ? value.map(text).join(',') : String(value);

const textOrEmpty = (value: unknown) => (value ? text(value) : '');

/** The record, or the first of a list of them. */
function recordAt(args: Args, n: number) {
  const value = args[n - 1];
  return (Array.isArray(value) ? value[0] : value) as Record<string, unknown> | null | undefined;
}

export const arg = (n: number) => (args: Args) => text(args[n - 1]);
/** Keeps its type. */
export const raw = (n: number) => (args: Args) => args[n - 1];
export const orEmpty = (n: number) => (args: Args) => textOrEmpty(args[n - 1]);
/** Card and bank details, phone numbers and codes stand in what people write, sent or not: no report needs a digit. */
export const quote = (written: unknown) => plainDigits(text(written)).replace(/\d/g, '*');
export const quoted = (n: number) => (args: Args) => quote(args[n - 1]);
export const quotedField = (n: number, name: string) => (args: Args) => quote(recordAt(args, n)?.[name]);
export const field = (n: number, name: string) => (args: Args) => text(recordAt(args, n)?.[name]);
export const rawField = (n: number, name: string) => (args: Args) => recordAt(args, n)?.[name];
export const rawFieldOrEmpty = (n: number, name: string) => (args: Args) => recordAt(args, n)?.[name] || '';
export const stored = (name: keyof SellerDetails) => (_: Args, seller: Seller) => text(seller?.[name]);

const role = (seller: Seller) => text(roleName(seller?.seller_role));

export const storedTier = {
  subscriptionRole: (_: Args, seller: Seller) => textOrEmpty(seller?.subscription_role),
  subscriptionStatus: (_: Args, seller: Seller) => textOrEmpty(seller?.subscribed),
};

export const storedRole = {
  seller_role: (_: Args, seller: Seller) => role(seller),
  ...storedTier,
};

export const passedTier = (n: number) => ({
  subscriptionRole: (args: Args) => textOrEmpty(recordAt(args, n)?.subscription_role),
  subscriptionStatus: (args: Args) => textOrEmpty(recordAt(args, n)?.subscribed),
});

export const passedRole = (n: number) => ({
  seller_role: (args: Args) => role(recordAt(args, n) as Seller),
  ...passedTier(n),
});

export const tier = (roleAt: number, statusAt: number) => ({
  subscriptionRole: arg(roleAt),
  subscriptionStatus: arg(statusAt),
});
