import type { Flag, ServerDate, ServerText } from './values';

type SocialSite = 'facebook' | 'instagram' | 'twitter' | 'youtube' | 'tiktok' | 'threads';

/** The row of type "account" holds what the page says about the seller. */
interface LinkPageAccount extends Partial<Record<SocialSite, ServerText>> {
  /** The seller's handle, the last part of the page's address; empty until one is claimed. */
  slug?: ServerText;
  profile_name?: ServerText;
  bio?: ServerText;
  profile_image?: ServerText;
  /** Colours, as text. */
  custom_style?: ServerText;
}

/** One row of the seller's public link page. */
export interface LinkvaleLink extends LinkPageAccount {
  id: number;
  type: 'account' | 'link' | 'heading';
  /** Its place on the page. */
  sequence_id: number;
  title?: ServerText;
  link?: ServerText;
  is_visible?: Flag;
}

/** An artist whom the seller has referred; the first of the names and addresses that is there counts. */
export interface ReferredArtist {
  id?: number;
  referral_first_name?: ServerText;
  full_name?: ServerText;
  first_name?: ServerText;
  referral_email?: ServerText;
  email?: ServerText;
  created_at?: ServerDate;
  referral_signup_date?: ServerDate;
  referral_is_visible?: Flag;
  referral_activate_date?: ServerDate;
}
