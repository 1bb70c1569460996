import { convertCurrency } from '@/core/helpers';
import { useLoad } from '@/core/hooks';

/** What an Australian dollar is worth in a currency. Missing until that is known. */
export function useRate(currency: string) {
  const isAustralian = currency === 'AUD';
  const { data, state, reload } = useLoad(() => convertCurrency(1, 'AUD', currency).catch(() => undefined), {
    of: currency,
    when: !isAustralian,
  });
  return { rate: isAustralian ? 1 : data, state, reload };
}
