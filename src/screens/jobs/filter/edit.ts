import type { JobFilterData } from '@/core/records';

import { FARTHEST, RADIUS } from './filter';

/** What a control of the sheet makes of the filter. */
type Edit<Value> = (data: JobFilterData, value: Value) => Partial<JobFilterData>;

export const tickCategory: Edit<string> = ({ filter_category_id: chosen }, id) => ({
  filter_category_id: chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id],
});

export const setRadius: Edit<number> = ({ international_jobs }, radius) => ({
  radius,
  international_jobs: radius === RADIUS && international_jobs,
});

/** The number stays as long as the other scale reaches that far. */
export const setUnit: Edit<JobFilterData['distance_in']> = ({ radius }, distance_in) => ({
  distance_in,
  radius: Math.min(Number(radius), FARTHEST[distance_in]),
});
