/** How the list of open jobs is narrowed. The phone keeps it as JSON under "jobsFilter". */
export interface JobFilterData {
  /** Category ids as texts. */
  filter_category_id: string[];
  status: 'all' | 'open' | 'hired';
  /** "all" only while something is searched for. */
  applied: 'applied' | 'not-applied' | 'all';
  width: string;
  height: string;
  /** In the seller's currency, from 0 to 20000. */
  price: [lowest: number, highest: number];
  /** In the unit of `distance_in`. */
  radius: number;
  unit: string;
  distance_in: 'kilometers' | 'miles';
  /** [0] leaves only jobs that nobody has answered. */
  job_applicant: '' | [0];
  international_jobs?: boolean;
}

export interface JobsFilter {
  jobFilterData: JobFilterData;
  sort: { value: '' | 'date' | 'location'; order: string };
}
