import type { JobListType, SellerDetails } from '@/core/records';

import { event, type Value } from '../event';
import {
  arg,
  field,
  orEmpty,
  passedRole,
  passedTier,
  quoted,
  quotedField,
  raw,
  rawField,
  stored,
  storedRole,
  storedTier,
} from '../properties';

interface JobAnswer {
  user_id: Value;
  job_id: Value;
  message: string;
}

/** The reports know the list of all jobs as the local one. */
const jobType = (listType: JobListType | undefined) => (listType === 'all' ? 'local' : listType);

export const jobsEvents = {
  findJobs: event<[listType: JobListType | undefined]>('Find jobs', {
    pathname: '/find-jobs',
    artist: stored('seller_id'),
    ...storedRole,
    job_type: ([listType]) => jobType(listType),
  }),
  findJobsAccountNotLive: event<[sellerId: Value, profileProgress: Value, action?: string]>(
    'Find Jobs Account Not Live',
    { artist: arg(1), progress_meter: arg(2), pathname: '/find-jobs', action: orEmpty(3), ...storedRole },
  ),
  jobSearch: event<[sellerId: Value, searchText: Value]>('Jobs Search', {
    artist: arg(1),
    search: arg(2),
    pathname: '/find-jobs',
    ...storedTier,
  }),
  jobsAdvanceFilter: event<[sellerId: Value, action: string]>('Jobs Advance Filter', {
    artist: arg(1),
    action: arg(2),
    pathname: '/find-jobs',
    ...storedTier,
  }),
  viewArchivedJobs: event<[sellerId: Value]>('View Archived Jobs', {
    artist: arg(1),
    pathname: '/find-jobs',
    ...storedTier,
  }),
  viewFavouriteJobs: event<[sellerId: Value]>('View Favourite Jobs', {
    artist: arg(1),
    pathname: '/find-jobs',
    ...storedTier,
  }),
  mapViewTrack: event('Show Map View', { action: 'View', ...storedRole }),
  mapViewJob: event<[jobId: Value, action: string, international: Value]>('Map View Job', {
    job_id: arg(1),
    action: arg(2),
    internationalJob: raw(3),
    ...storedRole,
  }),
  jobDetails: event<
    [
      jobId: Value,
      international: Value,
      block: Value,
      blur: Value,
      listType: JobListType | undefined,
      discountCommission: Value,
      national: Value,
    ]
  >('Job Details', {
    job_id: raw(1),
    artist: stored('seller_id'),
    internationalJob: raw(2),
    ...storedRole,
    job_block: raw(3),
    job_blur: raw(4),
    job_type: ([, , , , listType]) => jobType(listType),
    discount_commission: raw(6),
    national_job: raw(7),
  }),
  sendMessageFindJobs: event<
    [
      answer: JobAnswer,
      sellerId: Value,
      international: Value,
      block: Value,
      blur: Value,
      discountCommission: Value,
      national: Value,
    ]
  >('Send Message- Find jobs', {
    pathname: '/find-jobs',
    buyer_id: field(1, 'user_id'),
    job_id: field(1, 'job_id'),
    artist: arg(2),
    internationalJob: raw(3),
    ...storedRole,
    job_block: raw(4),
    job_blur: raw(5),
    discount_commission: raw(6),
    national_job: raw(7),
  }),
  sendMessageSensitiveInformationFindJobs: event<
    [
      answer: JobAnswer,
      sellerId: Value,
      action: string,
      email: Value,
      numbers: Value,
      links: Value,
      international: Value,
      discountCommission: Value,
      national: Value,
    ]
  >('Sensitive Information- Find jobs', {
    artist: arg(2),
    email: arg(4),
    buyer_id: field(1, 'user_id'),
    job_id: field(1, 'job_id'),
    internationalJob: raw(7),
    message: quotedField(1, 'message'),
    action: arg(3),
    number: quoted(5),
    links: quoted(6),
    pathname: '/find-jobs',
    ...storedRole,
    discount_commission: raw(8),
    national_job: raw(9),
  }),
  sendMessageBlockPOJ: event<[sellerId: Value, jobId: Value, category: Value]>(
    'POJ Send Message Block Artwork',
    { artist: arg(1), jobId: arg(2), jobCategory: arg(3), pathname: '/find-jobs', ...storedRole },
  ),
  favouriteJobById: event<
    [
      sellerId: Value,
      jobId: Value,
      action: string,
      international: Value,
      block: Value,
      blur: Value,
      discountCommission: Value,
      national: Value,
    ]
  >('Favourite Job', {
    artist: arg(1),
    job_id: arg(2),
    internationalJob: raw(4),
    action: arg(3),
    pathname: '/find-jobs',
    ...storedTier,
    job_block: raw(5),
    job_blur: raw(6),
    discount_commission: raw(7),
    national_job: raw(8),
  }),
  referJob: event<[sellers: SellerDetails[], jobId: Value, action: string, source: string]>('Refer Job', {
    pathname: '/find-jobs',
    artist: rawField(1, 'seller_id'),
    ...passedRole(1),
    job_id: raw(2),
    action: raw(3),
    source: raw(4),
  }),
  referralListTracking: event<[sellers: SellerDetails[]]>('Referral Job Tracking', {
    pathname: '/referral-tracking',
    artist: rawField(1, 'seller_id'),
    ...passedRole(1),
  }),
  aritstReferral: event<[sellers: SellerDetails[], action: string]>('Artist Referral', {
    artist: field(1, 'seller_id'),
    action: raw(2),
    pathname: '/artist-referral',
    ...passedTier(1),
  }),
};
