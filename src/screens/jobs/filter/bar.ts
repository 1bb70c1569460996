import type { JobListType, JobsFilter, SellerDetails, ServiceCategory } from '@/core/records';
import { plainText } from '@/domain/project';

import { areAll, PRICES, RADIUS } from './filter';

/** The things by which jobs are narrowed: a button of the bar and a pane of the sheet each. */
export type FilterKey =
  'Category' | 'Price' | 'Radius' | 'Status' | 'Applied' | 'JobWithNoOffer' | 'OtherFilters';

const offered: Record<JobListType, FilterKey[]> = {
  all: ['Category', 'Price', 'Radius', 'Status', 'Applied', 'JobWithNoOffer', 'OtherFilters'],
  international: ['Category', 'Price', 'Status', 'Applied', 'JobWithNoOffer', 'OtherFilters'],
  refer: ['Price', 'Status', 'JobWithNoOffer', 'OtherFilters'],
  favourite: [],
  archived: [],
};

export const filterKeys = (listType: JobListType) => offered[listType];

interface SortOption {
  order: string;
  value: JobsFilter['sort']['value'];
  label: string;
}

export const sortOptions: SortOption[] = [
  { order: 'earliest', value: 'date', label: 'Due date: Earliest' },
  { order: 'latest', value: 'date', label: 'Due date: Latest' },
  { order: 'newest', value: 'date', label: 'Newest Jobs' },
  { order: 'oldest', value: 'date', label: 'Oldest Jobs' },
  { order: 'closest', value: 'location', label: 'Closest to me' },
];

/** Who looks at the bar, and all categories for their names; none until they are loaded. */
interface Known {
  seller: SellerDetails | undefined;
  categories: ServiceCategory[];
}

function categoryText(chosen: string[], { seller, categories }: Known) {
  if (!chosen.length) return 'None';
  if (areAll(chosen, seller)) return 'Category: All';
  const names = categories.filter(({ category_id }) => chosen.includes(String(category_id)));
  return `Category: ${names.map(({ category_name }) => ` ${plainText(category_name)}`).join()}`;
}

function priceText([lowest, highest]: [number, number], sign: string) {
  if (lowest === PRICES[0] && highest === PRICES[1]) return 'Price: Any Price';
  return `Price: ${sign} ${lowest} - ${sign} ${highest}`;
}

const appliedTexts = { applied: 'Applied', all: 'All', 'not-applied': 'Not Applied' };

/** What the bar says about the filter that the list has used; drawn with capitals. */
export function filterText(key: FilterKey, { jobFilterData: data, sort }: JobsFilter, known: Known) {
  const sorted = sortOptions.find(({ order }) => order === sort.order);
  const texts: Record<FilterKey, () => string> = {
    Category: () => categoryText(data.filter_category_id, known),
    Price: () => priceText(data.price, known.seller?.currency_sign ?? ''),
    Radius: () => `Radius: ${data.radius} ${data.distance_in === 'kilometers' ? 'KM' : 'MI'}`,
    Status: () => `Status: ${data.status}`,
    Applied: () => appliedTexts[data.applied] ?? appliedTexts['not-applied'],
    JobWithNoOffer: () => `Job With No Offers${data.job_applicant === '' ? '' : ': On'}`,
    OtherFilters: () => `Other Filters${sorted ? `: ${sorted.label}` : ''}`,
  };
  return texts[key]();
}

/** Whether the list is narrowed by it. */
export function isNarrowed(
  key: FilterKey,
  { jobFilterData: data, sort }: JobsFilter,
  seller: Known['seller'],
) {
  return {
    Category: !areAll(data.filter_category_id, seller),
    Price: data.price[0] !== PRICES[0] || data.price[1] !== PRICES[1],
    Radius: Number(data.radius) !== RADIUS,
    Status: data.status !== 'open',
    Applied: data.applied !== 'not-applied',
    JobWithNoOffer: data.job_applicant !== '',
    OtherFilters: sort.value !== '',
  }[key];
}
