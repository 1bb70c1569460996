import { always, asIs, date, flag, number, text, type Of } from './fields';

/** The row of type "account" holds what the page says about the seller. */
const linkPageAccount = {
  facebook: text,
  instagram: text,
  twitter: text,
  youtube: text,
  tiktok: text,
  threads: text,
  /** The seller's handle, the last part of the page's address; empty until one is claimed. */
  slug: text,
  profile_name: text,
  bio: text,
  profile_image: text,
  /** Colours, as text. */
  custom_style: text,
};

/** One row of the seller's public link page. */
export type LinkvaleLink = Of<typeof linkvaleLink>;
export const linkvaleLink = {
  ...linkPageAccount,
  id: always(number),
  type: always(asIs<'account' | 'link' | 'heading'>()),
  /** Its place on the page. */
  sequence_id: always(number),
  title: text,
  link: text,
  is_visible: flag,
};

/** An artist whom the seller has referred; the first of the names and addresses that is there counts. */
export type ReferredArtist = Of<typeof referredArtist>;
export const referredArtist = {
  id: number,
  referral_first_name: text,
  full_name: text,
  first_name: text,
  referral_email: text,
  email: text,
  created_at: date,
  referral_signup_date: date,
  referral_is_visible: flag,
  referral_activate_date: date,
};
