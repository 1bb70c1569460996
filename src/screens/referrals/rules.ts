import { sites } from '@/core/config';
import { serverDate } from '@/core/dates';
import type { ReferredArtist, SellerDetails } from '@/core/records';
import type { TrackedStep } from '@/widgets';

/** Where a friend signs up, so that the seller is thanked for it. Empty until the seller has a code. */
export const referralLinkOf = (seller: Pick<SellerDetails, 'referral_code'> | undefined) =>
  seller?.referral_code
    ? `${sites.public}/artist-signup?referral_code=${encodeURIComponent(seller.referral_code)}`
    : '';

/** As the seller has named them, else as they have signed up. */
export const nameOf = (artist: ReferredArtist) =>
  artist.referral_first_name || artist.full_name || artist.first_name || '';

export const emailOf = (artist: ReferredArtist) => artist.referral_email || artist.email || '';

export const stepsOf = (artist: ReferredArtist): TrackedStep[] => [
  { label: 'Refer Date', done: true, date: artist.created_at },
  {
    label: 'Signup Date',
    done: serverDate(artist.referral_signup_date) !== null,
    date: artist.referral_signup_date,
  },
  {
    label: 'Live on Platform',
    done: artist.referral_is_visible === 1,
    date: artist.referral_activate_date,
  },
];
