import type { ComponentType } from 'react';

import { daysSince, serverDate } from '@/core/dates';
import type { SellerDetails } from '@/core/records';
import {
  CanvasConquerorBadges,
  CompleteFirstJobBadge,
  DigitalDesignBadges,
  JackOfAllTradesBadges,
  MuralMasterBadges,
  NewMemberBadge,
  ProjectManagementBadgeIcon,
  RisingTalentBadges,
  SuperArtistBadges,
  TopRatedBadge,
  WorkshopWarrirorBadges,
  type IconProps,
} from '@/icons';

export interface EarnedBadge {
  tooltip: string;
  icon: ComponentType<IconProps>;
  /** Some drawings leave half of their box empty. */
  size: number;
}

type Flag = keyof SellerDetails;

const badges: (EarnedBadge & { flag: Flag; ownEyesOnly?: boolean })[] = [
  { flag: 'super_artist', tooltip: 'Top Artist', icon: SuperArtistBadges, size: 14, ownEyesOnly: true },
  { flag: 'new', tooltip: 'New Member', icon: NewMemberBadge, size: 14 },
  { flag: 'completed_first_commission', tooltip: 'First Commission', icon: CompleteFirstJobBadge, size: 14 },
  { flag: 'top_rated', tooltip: 'Top Rated', icon: TopRatedBadge, size: 14, ownEyesOnly: true },
  { flag: 'jack_of_all_trades', tooltip: 'Jack of All Trades', icon: JackOfAllTradesBadges, size: 30 },
  { flag: 'rising_talent', tooltip: 'Rising Talent', icon: RisingTalentBadges, size: 30 },
  { flag: 'featured_artist', tooltip: 'Project Management', icon: ProjectManagementBadgeIcon, size: 30 },
  { flag: 'mural_master', tooltip: 'Mural Master', icon: MuralMasterBadges, size: 30 },
  { flag: 'digital_design_dynamo', tooltip: 'Digital Design Dynamo', icon: DigitalDesignBadges, size: 16 },
  { flag: 'canvas_conqueror', tooltip: 'Canvas Conqueror', icon: CanvasConquerorBadges, size: 30 },
  { flag: 'workshop_warrior', tooltip: 'Workshop Warrior', icon: WorkshopWarrirorBadges, size: 30 },
];

const NEW_FOR_DAYS = 90;

function isNew({ activate_date }: SellerDetails, now: Date) {
  const since = serverDate(activate_date);
  return !since || daysSince(since, now) < NEW_FOR_DAYS;
}

const MOST = 4;

/** What a seller has earned: all of it on the dashboard, the first few where clients look. */
export function badgesOf(seller: SellerDetails, source: 'dashboard' | 'portfolio', now: Date) {
  const earned = badges.filter(
    ({ flag, ownEyesOnly }) =>
      seller[flag] === 1 &&
      (!ownEyesOnly || source === 'dashboard') &&
      (flag !== 'new' || isNew(seller, now)),
  );
  const shown: EarnedBadge[] = source === 'dashboard' ? earned : earned.slice(0, MOST);
  return { shown, more: earned.length - shown.length };
}
