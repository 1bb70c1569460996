import type { SellerDetails, SellerPricing } from '@/core/records';

import { withoutMinimum } from './rules';

const categories = [1, 32, 40, 55].map((category_id) => ({ category_id, category_name: `${category_id}` }));
const early: SellerDetails = { seller_id: 1, created_date: '2022-06-01 00:00:00', service_id: '1,40,55,99' };
const minimum = (category_id: number): SellerPricing => ({ id: 1, category_id, title: null });

test.each<[string, Partial<SellerDetails>, SellerPricing[] | undefined, number[]]>([
  ['each missing one, walls included', {}, [minimum(1)], [40, 55]],
  ['none for walls alone', {}, [minimum(1), minimum(40)], []],
  ['none for a category that nobody can name', { service_id: '1,99' }, [minimum(1)], []],
  ['those that have only a package', {}, [minimum(1), { ...minimum(40), title: 'Small' }], [40, 55]],
  ['none of those who came later', { created_date: '2022-12-01 00:00:00' }, [minimum(1)], []],
  ['none while there are no prices at all', {}, [], []],
  ['none while that isn’t known', {}, undefined, []],
  [
    'none before the payout account',
    { is_stripe_visible: 1, stripe_account_id: null, is_visible: 1 },
    [minimum(1)],
    [],
  ],
])('asks for %s', (_, changes, sellerPricing, expected) => {
  const asked = withoutMinimum({ ...early, ...changes }, { sellerPricing }, categories);
  expect(asked.map(({ category_id }) => category_id)).toEqual(expected);
});
