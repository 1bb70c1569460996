import type { JobFilterData, JobsFilter } from '@/core/records';

import type { Id } from '../operation';

export interface JobSearch {
  jobFilterData: Omit<JobFilterData, 'radius' | 'job_applicant' | 'international_jobs'> & {
    radius: [number];
    /** 0 leaves only jobs that nobody has answered. */
    job_applicant: 0 | '';
  };
  sort: JobsFilter['sort'];
  search: string;
  limit: number;
  /** From 1. */
  page_number: number;
  referral_jobs: boolean;
  international_jobs: boolean;
  local_jobs: boolean;
}

/** The first message to the client of a job. */
export interface JobAnswer {
  job_id: Id;
  user_id: Id;
  /** With " <br>" for each line break. */
  message: string;
  /** File links joined by commas. */
  chat_img: string;
  art_specific_date: string;
  project_type: string;
  surface_in_mind: string;
  discount_commission?: number | string;
  /** The message again, when the seller sends it although it holds contact details. */
  sensitive_info?: string;
}

export interface JobReferral {
  full_name: string;
  email: string;
  location: string;
  city: string;
  country: string;
  referrer_id: Id;
  job_id: Id;
  mobile: string;
}
