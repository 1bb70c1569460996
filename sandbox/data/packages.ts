/*
 * Lists the subscription packages, with the same pair of range limits repeated for every currency.
 */
import type { SubscriptionPackage } from '../../src/core/records';

const currencies = ['AUD', 'CAD', 'EUR', 'GBP', 'NZD', 'SGD', 'USD'];

/**
 * Makes two keys per currency, fourteen in all: limits(10_000, 3_000) yields
 * AUD_accessibility_range_mural as 10000 and AUD_accessibility_range_non_mural as 3000.
 */
const limits = (mural: number, other: number) =>
  Object.fromEntries(
    currencies.flatMap((currency) => [
      [`${currency}_accessibility_range_mural`, mural],
      [`${currency}_accessibility_range_non_mural`, other],
    ]),
  );

const pack = (
  id: number,
  package_name: string,
  role: number | null,
  mural: number,
  other: number,
): SubscriptionPackage => ({
  id,
  package_name,
  subscription_role_id: role,
  price_id: `price_sandbox_${id}`,
  currency: 'USD',
  amount: 0,
  ...limits(mural, other),
});

export const packages = [
  pack(1, 'Gold', null, 1_000_000, 1_000_000),
  pack(2, 'Silver', 1, 1_000_000, 1_000_000),
  pack(3, 'Green', 4, 10_000, 3_000),
  pack(4, 'Gold (PAYG)', 3, 15_000, 5_000),
];
