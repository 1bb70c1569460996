import { checkCommissionSlabs } from './commissionSlabs';

test.each([
  [0, 20, 20],
  [500, 20, 20],
  [10_000, 20, 20],
  [10_001, 20, 20],
  [12_000, 19.17, 20],
  [15_000, 18.33, 20],
  [18_000, 16.94, 19.17],
  [20_000, 16.25, 18.75],
  [24_000, 14.37, 17.29],
  [25_000, 14, 17],
  [30_000, 12.5, 15],
  [40_000, 10.63, 12.5],
  [100_000, 7.25, 8],
])('of %d the marketplace keeps %d %% in USD and %d %% in AUD', (amount, lower, higher) => {
  expect(['USD', 'GBP', 'CAD'].map((code) => checkCommissionSlabs(amount, code))).toEqual(
    Array(3).fill(lower),
  );
  expect(['AUD', 'NZD'].map((code) => checkCommissionSlabs(amount, code))).toEqual(Array(2).fill(higher));
});
