/*
 * Describes events for the dashboard, account settings, Instagram link, portfolio and follower
 * lists, as tables of properties worked out from the call's arguments and the stored seller. Two
 * entries use the third parameter of event: dashboard also refreshes the person's profile under
 * their email, and updateEmail drops the mobile_app mark. Where role or tier is not read from the
 * store, it comes from a passed list of sellers or from separate arguments, whose positions must
 * follow the tuple.
 */
import type { SellerDetails } from '@/core/records';

import { event, type Tier, type Value } from '../event';
import { arg, field, passedTier, quoted, raw, storedRole, storedTier, text, tier } from '../properties';

/**
 * Positions need not follow the order of the properties: dashboard takes country third and email
 * fourth. Tier fills two places even in the middle of a tuple, so updateEmail(9, 'a', 'b', 1,
 * 'active', 'Success') gives subscriptionRole '1', subscriptionStatus 'active' and, from place 6,
 * action 'Success'. arg sends a role as it was passed, so in sellerRequestProfileReview 1 goes out
 * as '1'; only stored or passed records go through roleName here. The address and city events use
 * raw, so a missing old value stays null or undefined instead of becoming a word.
 */
export const profileEvents = {
  dashboard: event<[sellerId: Value, name: Value, country: Value, email: Value]>(
    'Dashboard',
    {
      artist: arg(1),
      artistName: arg(2),
      email: arg(4),
      artistLocation: arg(3),
      pathname: '/dashboard',
      ...storedRole,
    },
    {
      identity: {
        profile: {
          email: raw(4),
          USER_ID: arg(4),
          type: 'Login',
          ...storedRole,
          // Compares strictly with the number 1, so '1', true, a missing field or no stored seller
          // all give 'false', never 'undefined'. The flag comes from the store and not from the
          // arguments, so the store must be up to date before dashboard is called.
          seller_live: (_, seller) => text(seller?.is_visible === 1),
          // Follows the same rule as seller_live: a stored 0 gives the text 'false', not an empty
          // one, because the comparison yields a boolean before text converts it.
          super_artist: (_, seller) => text(seller?.super_artist === 1),
        },
        by: raw(4),
      },
    },
  ),
  forcePriceUpdate: event<[sellerId: Value, action: string]>('Force Price Update', {
    artist: arg(1),
    action: arg(2),
    pathname: '/dashboard',
    ...storedRole,
  }),
  verifyEmail: event<[sellerId: Value, action: string]>('Verify Email', {
    artist: arg(1),
    action: arg(2),
    pathname: '/dashboard',
    ...storedTier,
  }),
  updateEmail: event<[sellerId: Value, email: Value, newEmail: Value, ...tier: Tier, action: string]>(
    'Email Update',
    { artist: arg(1), email: arg(2), newEmail: arg(3), pathname: '/accounts', ...tier(4, 5), action: arg(6) },
    { unmarked: true },
  ),
  sellerRequestProfileReview: event<[sellerId: Value, firstName: Value, email: Value, sellerRole: Value]>(
    'Request Profile Review',
    { artist: arg(1), artistName: arg(2), email: arg(3), pathname: '/dashboard', seller_role: arg(4) },
  ),
  newLeadsStatus: event<[sellerId: Value, action: string, ...tier: Tier]>('New Leads Status Popup', {
    artist: arg(1),
    action: arg(2),
    pathname: '/dashboard',
    ...tier(3, 4),
  }),
  projectedMembershipTrack: event<[sellers: SellerDetails[], action: string]>(
    'Projected Membership Track Progress',
    { artist: field(1, 'seller_id'), action: raw(2), pathname: '/dashboard', ...passedTier(1) },
  ),
  accountDetails: event('Account', { pathname: '/accounts', ...storedRole }),
  trackAccountUpdate: event<[sellerId: Value, sellerRole: Value, ...tier: Tier]>('Account Details Updated', {
    artistId: arg(1),
    seller_role: arg(2),
    ...tier(3, 4),
    pathname: '/accounts',
  }),
  addressChangeTrack: event<[sellerId: Value, newAddress: Value, oldAddress: Value, ...tier: Tier]>(
    'Address Change',
    { artist: raw(1), newAddress: raw(2), oldAddress: raw(3), pathname: '/accounts', ...tier(4, 5) },
  ),
  cityChangeTrack: event<[sellerId: Value, newLocation: Value, oldLocation: Value, ...tier: Tier]>(
    'City Change',
    { artist: raw(1), newAddress: raw(2), oldAddress: raw(3), pathname: '/profile', ...tier(4, 5) },
  ),
  sensitiveInformationProfile: event<[sellerId: Value, email: Value, text: Value]>(
    'Sensitive Information- Profile',
    {
      artist: arg(1),
      email: arg(2),
      content: quoted(3),
      action: 'links/email',
      pathname: 'profile',
      ...storedRole,
    },
  ),
  connectInstagram: event<[sellerId: Value, name: Value, email: Value, country: Value, action: string]>(
    'Connect Instagram',
    {
      artist: arg(1),
      artistName: arg(2),
      email: arg(3),
      artistLocation: arg(4),
      action: arg(5),
      pathname: '/instagram',
      ...storedRole,
    },
  ),
  disconnectInstagram: event<[sellerId: Value, name: Value, email: Value, country: Value]>(
    'Disconnect Instagram',
    {
      artist: arg(1),
      artistName: arg(2),
      email: arg(3),
      artistLocation: arg(4),
      action: 'click disconnect',
      pathname: '/art-work/instagram',
      ...storedRole,
    },
  ),
  portfolio: event('Portfolio', { pathname: '/portfolio', ...storedRole }),
  portfolioCustomerPreview: event<[sellers: SellerDetails[], action: string]>('Portfolio Search View', {
    artist: field(1, 'seller_id'),
    action: raw(2),
    pathname: '/art-work',
    ...passedTier(1),
  }),
  photographyPortfolio: event<
    [
      sellerId: Value,
      action: string,
      subCategories: { sub_category_name: string }[],
      subCategoryId: Value,
      tags: { tag_name: string }[],
      tagId: Value,
      ...tier: Tier,
    ]
  >('Photography Portfolio', {
    artist: arg(1),
    action: arg(2),
    subCategoryName: field(3, 'sub_category_name'),
    subCategoryId: arg(4),
    // Skips four arguments to reach tags and tagId. A null tagId gives '' where field(5,
    // 'tag_name') would give 'undefined' for an empty list. Only null counts: with tagId undefined
    // and no tags the result is 'undefined'. The name is that of the first tag in the list, so it
    // agrees with tagId only when that tag stands first. tagId itself goes through arg and is
    // still sent as 'null'.
    tagName: ([, , , , tags, tagId]) => (tagId === null ? '' : text(tags[0]?.tag_name)),
    tagId: arg(6),
    ...tier(7, 8),
    pathname: '/art-work',
  }),
  uploadEvents: event<
    [sellerId: Value, action: string, status: string, fileSize: Value, error: Value, ...tier: Tier]
  >('Photography Portfolio Upload', {
    artist: arg(1),
    action: arg(2),
    status: arg(3),
    fileSize: arg(4),
    error: arg(5),
    ...tier(6, 7),
    pathname: '/art-work',
  }),
  uploadEventsPortfolio: event<
    [
      sellerId: Value,
      action: string,
      status: string,
      fileSize: Value,
      error: Value,
      type: Value,
      ...tier: Tier,
    ]
  >('Portfolio Upload', {
    artist: arg(1),
    action: arg(2),
    status: arg(3),
    fileSize: arg(4),
    error: arg(5),
    type: arg(6),
    ...tier(7, 8),
    pathname: '/art-work',
  }),
  followersList: event<[sellerId: Value, firstName: Value, email: Value]>('Followers list', {
    artist: arg(1),
    artistName: arg(2),
    email: arg(3),
    action: 'View',
    pathname: '/dashboard',
    ...storedRole,
  }),
  savedArtList: event<[sellerId: Value, firstName: Value, email: Value, pathname: string]>('Saved art list', {
    artist: arg(1),
    artistName: arg(2),
    email: arg(3),
    action: 'View',
    pathname: arg(4),
    ...storedRole,
  }),
  likesList: event<[sellerId: Value, firstName: Value, email: Value, imageId: Value, pathname: string]>(
    'Likes list',
    {
      artist: arg(1),
      artistName: arg(2),
      email: arg(3),
      imageId: arg(4),
      action: 'View',
      pathname: arg(5),
      ...storedRole,
    },
  ),
};
