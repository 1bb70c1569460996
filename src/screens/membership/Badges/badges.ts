/*
 * Holds the badges and works out which of them a seller sees and with what status. Each badge
 * names the field of the seller's record that says whether it is earned, so one `statusOf` serves
 * the whole list. `badgesFor` keeps the order of the list, and takes the answer of
 * `mayBeNewMember` from its caller instead of asking itself, so the caller can hold that answer
 * steady while the record changes.
 */
import type { ComponentType } from 'react';

import { dayjs, serverDate } from '@/core/dates';
import type { SellerDetails } from '@/core/records';
import {
  CanvasConquerorBadges,
  CompleteFirstJobBadge,
  DigitalDesignBadges,
  FeaturedArtistBadges,
  JackOfAllTradesBadges,
  MuralMasterBadges,
  NewMemberBadge,
  RisingTalentBadges,
  TopRatedBadge,
  WorkshopWarrirorBadges,
  type IconProps,
} from '@/icons';

/**
 * Tied to the fields of the record, so a badge with a misspelt flag doesn't compile.
 */
type Flag = keyof SellerDetails;

interface Badge {
  /**
   * The badge is earned when this field is exactly 1. The screen also uses it as the key of the
   * row, so no two badges may share a flag.
   */
  flag: Flag;
  title: string;
  badgeIcon: ComponentType<IconProps>;
  /** Some drawings leave half of their box empty. */
  size: number;
  content?: string;
}

/**
 * The order here is the order on the screen. An entry added here is listed for every seller, since
 * `badgesFor` filters only 'new' and 'featured_artist'.
 */
const badges: Badge[] = [
  {
    flag: 'new',
    title: 'New Member',
    badgeIcon: NewMemberBadge,
    size: 20,
    content: 'The "New Member" badge is important because it helps newcomers feel recognized and welcomed.',
  },
  {
    flag: 'completed_first_commission',
    title: 'Completed First Job',
    badgeIcon: CompleteFirstJobBadge,
    size: 20,
    content:
      'Artists receive the "Completed First Job" badge upon successfully finishing their first commissioned project.',
  },
  {
    flag: 'top_rated',
    title: 'Top Rated',
    badgeIcon: TopRatedBadge,
    size: 20,
    content:
      'The "Top Rated" badge is earned by artists who have garnered a minimum of five reviews, achieving an average rating above 4.',
  },
  {
    flag: 'jack_of_all_trades',
    title: 'Jack of All Trades',
    badgeIcon: JackOfAllTradesBadges,
    size: 50,
    content:
      'The "Jack of all trades" badge is awarded to artists who have successfully completed a total of 5 commissioned jobs, covering 3 different categories.',
  },
  {
    flag: 'rising_talent',
    title: 'Rising Talent',
    badgeIcon: RisingTalentBadges,
    size: 50,
    content:
      'New artists who successfully take on completing new jobs are awarded the "Rising Talent" badge.',
  },
  { flag: 'featured_artist', title: 'Featured Artist', badgeIcon: FeaturedArtistBadges, size: 25 },
  {
    flag: 'mural_master',
    title: 'Mural Master',
    badgeIcon: MuralMasterBadges,
    size: 50,
    content: 'Artists who have painted over 15 murals through Quellary earn the "Mural Master" badge.',
  },
  {
    flag: 'digital_design_dynamo',
    title: 'Digital Design Dynamo',
    badgeIcon: DigitalDesignBadges,
    size: 25,
    content:
      'Artists who have commissioned over 15 digital designs through Quellary earn the "Digital Design Dynamo" badge.',
  },
  {
    flag: 'canvas_conqueror',
    title: 'Canvas Conqueror',
    badgeIcon: CanvasConquerorBadges,
    size: 50,
    content:
      'Artists who have commissioned over 10 canvases through Quellary earn the "Canvas Conqueror" badge.',
  },
  {
    flag: 'workshop_warrior',
    title: 'Workshop Warrior',
    badgeIcon: WorkshopWarrirorBadges,
    size: 45,
    content:
      'Artists who have completed over 10 workshops through Quellary earn the "Workshop Warrior" badge.',
  },
];

const NEW_MEMBERS_SINCE = dayjs('2023-07-26T00:00:00');

/** Whoever joined before there was this badge can't earn it any more. */
export function mayBeNewMember({ created_date, new: isNew }: SellerDetails) {
  // Can be null, and then the flag alone decides.
  const joined = serverDate(created_date);
  // `isBefore` is strict, so joining exactly at the limit still counts, while one second earlier
  // doesn't. A flag of 1 is enough whatever the date says.
  return isNew === 1 || (joined !== null && !joined.isBefore(NEW_MEMBERS_SINCE));
}

export function statusOf(seller: SellerDetails, flag: Flag) {
  // A strict comparison, so 0, null and a missing field all mean that the badge isn't earned now.
  if (seller[flag] === 1) return 'Earned';
  // Only rising talent can expire, because its date tells that it was held before. A flag of 0
  // with a date gives 'Expired'; a flag of 0 without one gives 'Yet to Earn', as it does for any
  // other badge.
  return flag === 'rising_talent' && seller.rising_talent_date ? 'Expired' : 'Yet to Earn';
}

/** Nobody works towards being featured, so that badge shows only once it is there. */
export const badgesFor = (seller: SellerDetails, listsNewMember: boolean) =>
  badges.filter(
    ({ flag }) =>
      (flag !== 'new' || listsNewMember) && (flag !== 'featured_artist' || seller.featured_artist === 1),
  );
