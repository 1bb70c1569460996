import { listIn } from '@/core/helpers';
import type { JobFilterData, JobsFilter, SellerDetails } from '@/core/records';
import { CategoryId } from '@/domain/categories';

type Seller = SellerDetails | undefined;
type Unit = JobFilterData['distance_in'];

/** The upper end of the price scale stands for "and more". */
export const PRICES: JobFilterData['price'] = [0, 20_000];
export const RADIUS = 150;
/** The end of each scale. */
export const FARTHEST = { kilometers: 500, miles: 310 } satisfies Record<Unit, number>;

/** Whoever works in one of these is offered all of them. */
const together = [CategoryId.canvas, CategoryId.portrait, CategoryId.sketch].map(String);
/** Not an art, but walls that are offered to artists. */
const WALL_LOCATIONS = '55';

/** The categories in which the seller works, as the filter names them. */
export function ownCategories(seller: Seller) {
  const ids = listIn(seller?.service_id);
  const all = ids.some((id) => together.includes(id)) ? [...ids, ...together] : ids;
  return [...new Set(all)].filter((id) => id !== WALL_LOCATIONS);
}

export const areAll = (chosen: string[], seller: Seller) =>
  ownCategories(seller).every((id) => chosen.includes(id));

function plainFilter(seller: Seller, distance_in: Unit): JobsFilter {
  return {
    jobFilterData: {
      filter_category_id: ownCategories(seller),
      status: 'open',
      applied: 'not-applied',
      width: '',
      height: '',
      price: PRICES,
      radius: RADIUS,
      unit: '',
      distance_in,
      job_applicant: '',
      international_jobs: true,
    },
    sort: { value: '', order: '' },
  };
}

export const changed = (filter: JobsFilter, changes: Partial<JobFilterData>): JobsFilter => ({
  ...filter,
  jobFilterData: { ...filter.jobFilterData, ...changes },
});

function read(saved: string | null): Partial<JobsFilter> {
  try {
    return JSON.parse(saved ?? '{}') ?? {};
  } catch {
    return {};
  }
}

/** What the phone keeps of a filter. Whoever has left no category out wants the jobs of their next skill, too. */
export function savedFilter(filter: JobsFilter, seller: Seller) {
  const { filter_category_id: chosen } = filter.jobFilterData;
  return JSON.stringify(areAll(chosen, seller) ? changed(filter, { filter_category_id: undefined }) : filter);
}

function chosenBefore(chosen: string[] | undefined, seller: Seller) {
  const own = ownCategories(seller);
  const kept = own.filter((id) => chosen?.includes(id));
  // Leaving out all is a choice, but not that the chosen ones are no longer the seller's.
  return kept.length || chosen?.length === 0 ? kept : own;
}

/** How the list begins. `saved` is what `savedFilter` has made of the last one. */
export function firstFilter(seller: Seller, saved: string | null) {
  const plain = plainFilter(seller, 'kilometers');
  const { jobFilterData, sort } = read(saved);
  const filter_category_id = chosenBefore(jobFilterData?.filter_category_id, seller);
  // Older versions kept a bare 0.
  const job_applicant = (jobFilterData?.job_applicant ?? '') === '' ? '' : ([0] as [0]);
  const filter = {
    ...changed(plain, { ...jobFilterData, filter_category_id, job_applicant }),
    sort: sort ?? plain.sort,
  };
  const isInStates = seller?.country_name?.toLowerCase() === 'united states';
  return isInStates ? changed(filter, { radius: FARTHEST.miles, distance_in: 'miles' }) : filter;
}

/** Nothing is narrowed any more. Only the unit stays. */
export const clearedFilter = ({ jobFilterData }: JobsFilter, seller: Seller) =>
  plainFilter(seller, jobFilterData.distance_in);

/** Whoever searches wants to find a job whatever has become of it. */
export function searchFilter(filter: JobsFilter, seller: Seller) {
  const { distance_in } = filter.jobFilterData;
  const radius = distance_in === 'miles' ? FARTHEST.miles : RADIUS;
  return changed(clearedFilter(filter, seller), { status: 'all', applied: 'all', radius });
}

export const filterAfterSearch = (filter: JobsFilter) =>
  changed(filter, { status: 'open', applied: 'not-applied' });

/** The seller's categories may have changed. */
export const withOwnCategories = (filter: JobsFilter, seller: Seller) =>
  changed(filter, { filter_category_id: ownCategories(seller) });
