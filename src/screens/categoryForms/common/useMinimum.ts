import type { Amount } from '@/core/records';
import { useServiceData } from '@/core/store';

import { amountIn } from './minimumAmount';

/** The least that the seller accepts in a category, as the server has it. */
export const useMinimum = (category: number): Amount =>
  useServiceData((data) => amountIn(data?.sellerPricing, category));
