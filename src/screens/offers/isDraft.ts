import type { Offer } from '@/core/records';

/** The client hasn't been sent it. All rows of an offer say the same, if they say anything. */
export const isDraft = ({ offer_deposits, offer_items }: Offer) =>
  Number(offer_deposits?.[0]?.draft ?? offer_items?.[0]?.draft) === 1;
