import { convertCurrency } from '@/core/helpers';
import { useLoad } from '@/core/hooks';
import { useSeller } from '@/core/store';

import { ownCurrency } from './rules';

/** What the seller's own currency is worth in another. Missing until that is known. */
export function useRate(currency: string) {
  const own = useSeller(ownCurrency);
  const isOwn = currency === own;
  const { data, state, reload } = useLoad(() => convertCurrency(1, own, currency).catch(() => undefined), {
    of: [own, currency],
    when: !isOwn,
  });
  return { rate: isOwn ? 1 : data, state, reload };
}
