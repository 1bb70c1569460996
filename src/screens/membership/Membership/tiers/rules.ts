import type { SellerDetails, SubscriptionPackage } from '@/core/records';
import { CategoryId, isChosen } from '@/domain/categories';
import { hasTier, isTopArtist, SubscriptionRole } from '@/domain/tiers';

import { membershipTiers } from './table';

type Seller = SellerDetails | undefined;

const { silver, payAsYouGo, green } = SubscriptionRole;

/** What the seller's membership is called; nothing for those who have none. */
export function currentTier(seller: Seller) {
  if (!hasTier(seller)) return undefined;
  return isTopArtist(seller) ? 'Gold Membership' : (seller?.subscription_role_name ?? '');
}

/** The tiers on offer, as the server orders them. Pay as you go isn't sold any more, only shown to those on it. */
export const cardsFor = (seller: Seller, packages: SubscriptionPackage[]) =>
  packages.flatMap((offered) => {
    const { subscription_role_id: role } = offered;
    const tier = membershipTiers.find((each) => each.role === role);
    const isOffered = role !== payAsYouGo || seller?.subscription_role === payAsYouGo;
    return tier && isOffered ? [{ offered, tier }] : [];
  });

/** The marketplace has put the seller on their tier: there is nothing to reach or to choose. */
const isAssigned = (seller: Seller) => seller?.force_subscription_assign === 1;

export const mayTrack = (seller: Seller, { subscription_role_id: role }: SubscriptionPackage) =>
  (role === silver || role === null) && !isAssigned(seller);

/** Green is there for the asking, for all who aren't on it or above. */
export const mayActivate = (seller: Seller, { subscription_role_id: role }: SubscriptionPackage) =>
  role === green &&
  seller?.subscription_role !== green &&
  seller?.subscription_role !== silver &&
  seller?.super_artist !== 1 &&
  !isAssigned(seller);

/** Only murals are agreed on outside the platform. */
export const benefitsFor = (seller: Seller, benefits: string[]) =>
  isChosen(seller, CategoryId.mural) ? benefits : benefits.filter((each) => !each.includes('Off-platform'));
