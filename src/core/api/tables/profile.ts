import {
  always,
  asIs,
  bankAccount,
  clientFollower,
  date,
  instagramPost,
  linkvaleLink,
  notificationLog,
  number,
  portfolioImage,
  pushPreferenceRow,
  referredArtist,
  savedArtwork,
  sellerPricing,
  serviceTag,
  subscriptionPackage,
  text,
  trackLevels,
  type BankAccount,
  type LinkvaleLink,
  type PortfolioImage,
  type PushPreferenceRow,
  type SellerPricing,
} from '@/core/records';

import type { AccessPurchase, MembershipChoice, NewBankAccount, NewLink, SellerAnswers } from '../bodies';
import { operation, type Id } from '../operation';

import type { Page } from './page';

const forms = {
  getAccounts: operation('GET', 'bank_account_details').gives([bankAccount]),
  newAccountAddition: operation<[NewBankAccount]>('POST', 'manage_bank_account'),
  updateAccounts: operation<[BankAccount]>('POST', 'update_payment'),
  initInstagram: operation<[{ code: string; redirectUri: string }]>('POST', 'init_instagram'),
  updateSellerData: operation<[SellerAnswers]>('PUT', 'update_seller_data'),
  getAllPricing: operation<[{ category_id: string; sub_category_id: '' }]>('POST', 'get_pricing').gives([
    sellerPricing,
  ]),
  addSellerPricing: operation<[row: Partial<SellerPricing>]>('POST', 'add_pricing'),
  updateSellerPricing: operation<[row: Partial<SellerPricing>, rowId: Id]>('PUT', 'update_pricing/{1}'),
  insertMultipleSellerPricing: operation<[{ data: Partial<SellerPricing>[] }]>('POST', 'pricing'),
  getTagsBySubcategory: operation<[{ category_id: number; sub_category_id: null }]>(
    'POST',
    'get_tags/',
  ).gives([serviceTag]),
  getAllStatesByCountry: operation<[countryId: Id]>('GET', '/get_all_states_by_country/{0}'),
};

const instagramPosts = {
  instaPhotos: [instagramPost],
  /** False on the last page. */
  next: asIs<unknown>(),
  paging: { after: text },
};

const portfolio = {
  /** Pages count from 0. */
  getPortfolioImages: operation<[categoryId: Id, page: number]>('GET', 'get_service_images/{0}/{1}').gives([
    portfolioImage,
  ]),
  getAllTags: operation('GET', 'get_all_tags').gives([serviceTag]),
  fetchInstaImages: operation<[sellerId: Id, { before: string; after: string; limit: number }]>(
    'POST',
    'fetch_insta_images_v2/{0}',
  ).gives(instagramPosts),
  disconnectInstagram: operation<[sellerId: Id]>('PUT', 'disconnect_instagram/{0}').gives({ message: text }),
  deletePortfolioImage: operation<[imageId: Id]>('GET', 'delete_service_image/{0}'),
  deletePortfolioImageV2: operation<
    [{ id: Id; parent_id: Id; parent_deleted: true } | { id: Id; parent_id: Id; children_deleted: true }]
  >('POST', 'remove_art_work'),
  updatePortfolioOrder: operation<[PortfolioImage[]]>('POST', 'update_order', { wrap: 'image_list' }),
  /** Artworks for an "image", clients for an "artist". */
  getSaveArtAndFollowers: operation<[{ type: 'image'; seller_id: Id } | { type: 'artist' }]>(
    'POST',
    'get_save_art_and_followers',
  ).gives([{ ...savedArtwork, ...clientFollower }]),
  getImageSaveList: operation<[{ image_id: Id }]>('POST', 'get_image_save_list').gives([clientFollower]),
};

const membership = {
  getSubscriptionPackagesV3: operation('GET', 'v3/subscription_packages').gives([subscriptionPackage]),
  purchaseSubscriptionV2: operation<[MembershipChoice]>('POST', 'select_membership'),
  purchasePaygSubscription: operation<[AccessPurchase]>('POST', 'activate_payg_plan').gives({
    url: always(text),
  }),
  customerPortalLink: operation('GET', 'redirect_to_customer_portal').gives({ url: always(text) }),
  saveCard: operation<[{ number: string; exp_month: string; exp_year: string; cvc: string; name: string }]>(
    'POST',
    'save_card/',
  ),
  getSuperArtistBadgeStatus: operation('GET', 'check_super_artist_badge').gives([
    { terms_violation: asIs<unknown>() },
  ]),
  getTrackLevelsData: operation('GET', 'track_levels').gives(trackLevels),
};

const settings = {
  getNotificationLogs: operation<[Page]>('POST', 'get_notification_logs/').gives({
    notification: [notificationLog],
    unreadNotification: number,
  }),
  updateNotificationLogs: operation<[read: { id: Id; is_read: 1 }[]]>('POST', 'update_notification_logs/'),
  getPushNotificationSetting: operation('GET', 'get_notification_setting').gives([pushPreferenceRow]),
  updatePushNotificationSetting: operation<[PushPreferenceRow[]]>('POST', 'notification_setting/'),
  getNotificationSetting: operation('GET', 'email_subscription').gives({
    remainderEmail: { status: text },
    transactionalEmail: asIs<unknown>(),
  }),
  setNotificationSetting: operation<[{ status: 'active' | 'in_active' }]>(
    'POST',
    'change_subscription_setting/',
  ).gives({ success: asIs<boolean>() }),
  getActiveInactiveLogs: operation('GET', 'get_seller_action_logs').gives([
    { action: always(text), created_date: always(date) },
  ]),
};

const tools = {
  getLinkvaleLink: operation('GET', 'get_linkvale_links/').gives([linkvaleLink]),
  updateLinkvaleSlug: operation<[{ slug: string; source: 'create' | 'update' }]>(
    'POST',
    'update_linkvale_slug/',
  ),
  addLinkvaleLink: operation<[NewLink]>('POST', 'add_linkvale_link/'),
  updateLinkvaleLink: operation<[rowId: Id, changes: Partial<LinkvaleLink>]>(
    'POST',
    'update_linkvale_link/{0}',
  ),
  deleteLinkvaleLink: operation<[rowId: Id, { id: Id }]>('POST', 'delete_linkvale_link/{0}'),
  updateLinkvaleLinkSequence: operation<[LinkvaleLink[]]>('POST', 'update_link_sequence/'),
  generateReferralLink: operation('GET', 'v1/generate_referral_code'),
  getArtistReferralList: operation('GET', 'check_refer_artist_progress/').gives([referredArtist]),
};

export const profile = { ...forms, ...portfolio, ...membership, ...settings, ...tools };
