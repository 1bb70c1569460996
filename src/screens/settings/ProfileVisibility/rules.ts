import { formatDate } from '@/core/dates';
import type { SellerDetails } from '@/core/records';
import { announcementRules, findContactDetails } from '@/domain/contactFilter';

export const answersOf = (seller: SellerDetails | undefined) => ({
  onVacation: seller?.is_profile_active !== 1,
  /** "YYYY-MM-DD", or empty. */
  until: formatDate(seller?.profile_reactive_date, 'YYYY-MM-DD'),
  announcement: seller?.announcement ?? '',
});

export type Answers = ReturnType<typeof answersOf>;

/** What is sent. An announcement goes along only when it was changed, or the server has another one or none. */
export function vacationOf(
  { onVacation, until, announcement }: Answers,
  changes: Partial<Answers>,
  stored: SellerDetails['announcement'],
) {
  if (!onVacation) return { is_profile_active: 1, profile_reactive_date: null } as const;
  return {
    is_profile_active: 0,
    profile_reactive_date: until,
    ...(('announcement' in changes || announcement !== stored) && { announcement }),
  } as const;
}

export type Vacation = ReturnType<typeof vacationOf>;

/** Whether the seller's record says the same. */
export function isKept(vacation: Vacation, seller: SellerDetails) {
  const now = answersOf(seller);
  const { is_profile_active, profile_reactive_date: until } = vacation;
  return (
    now.onVacation === !is_profile_active &&
    now.until === (until ?? '') &&
    (!('announcement' in vacation) || now.announcement === vacation.announcement)
  );
}

/**
 * The contact details that must go before everybody may read the announcement; nothing when it can stay as it
 * is. A word that leads away holds it back without being listed.
 */
export function blockedIn(text: string, seller: SellerDetails): string[] | undefined {
  // Only the number marks a rejected artist here.
  if (seller.seller_role === 1) return undefined;
  const { links, phoneNumbers, word } = findContactDetails(text, seller, announcementRules);
  const found = [...links, ...phoneNumbers];
  return found.length || word ? found : undefined;
}
