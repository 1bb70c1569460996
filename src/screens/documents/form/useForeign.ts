import { useSeller } from '@/core/store';

/** Sellers take a sum for their own currency, unless this names another one. */
export const useForeign = (currency: string) =>
  useSeller((seller) => (seller?.currency === currency ? '' : currency));
