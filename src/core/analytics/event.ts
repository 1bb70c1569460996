import type { SellerDetails } from '@/core/records';

type Single = string | number | boolean | null | undefined;
/** What a caller may pass on as it has it; most of it is sent as text. */
export type Value = Single | Single[];
export type Tier = [subscriptionRole: Value, subscribed: Value];

/** `seller` is the one in the store. */
type Builder<Args> = (args: Args, seller: SellerDetails | undefined) => unknown;
type Property<Args> = string | Builder<Args>;
type Properties<Args> = Record<string, Property<Args>>;

interface Options<Args> {
  /** The event says who the user is: these go to their profile, and `by` is their e-mail address. */
  identity?: { profile: Properties<Args>; by: Builder<Args> };
  /** For the one event that doesn't say that it comes from the phone app. */
  unmarked?: boolean;
}

export interface Event<Args extends unknown[]> extends Options<Args> {
  name: Property<Args>;
  properties: Properties<Args>;
}

export const event = <Args extends unknown[] = []>(
  name: Property<Args>,
  properties: Properties<Args>,
  options: Options<Args> = {},
): Event<Args> => ({ name, properties, ...options });

export function build<Args>(properties: Properties<Args>, args: Args, seller: SellerDetails | undefined) {
  const values = Object.entries(properties).map(([key, property]) => [
    key,
    typeof property === 'function' ? property(args, seller) : property,
  ]);
  return Object.fromEntries(values) as Record<string, unknown>;
}
