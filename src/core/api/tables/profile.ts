import type {
  BankAccount,
  ClientFollower,
  InstagramPost,
  LinkvaleLink,
  NotificationLog,
  PortfolioImage,
  PushPreferenceRow,
  ReferredArtist,
  SavedArtwork,
  SellerPricing,
  ServiceTag,
  SubscriptionPackage,
  TrackLevels,
} from '@/core/records';

import type { AccessPurchase, MembershipChoice, NewBankAccount, NewLink, SellerAnswers } from '../bodies';
import { operation, type Id } from '../operation';

import type { Page } from './page';

const forms = {
  getAccounts: operation<[], BankAccount[]>('GET', 'bank_account_details'),
  newAccountAddition: operation<[NewBankAccount]>('POST', 'manage_bank_account'),
  updateAccounts: operation<[BankAccount]>('POST', 'update_payment'),
  initInstagram: operation<[{ code: string; redirectUri: string }]>('POST', 'init_instagram'),
  updateSellerData: operation<[SellerAnswers]>('PUT', 'update_seller_data'),
  getAllPricing: operation<[{ category_id: string; sub_category_id: '' }], SellerPricing[]>(
    'POST',
    'get_pricing',
  ),
  addSellerPricing: operation<[row: Partial<SellerPricing>]>('POST', 'add_pricing'),
  updateSellerPricing: operation<[row: Partial<SellerPricing>, rowId: Id]>('PUT', 'update_pricing/{1}'),
  insertMultipleSellerPricing: operation<[{ data: Partial<SellerPricing>[] }]>('POST', 'pricing'),
  getTagsBySubcategory: operation<[{ category_id: number; sub_category_id: null }], ServiceTag[]>(
    'POST',
    'get_tags/',
  ),
  getAllStatesByCountry: operation<[countryId: Id]>('GET', '/get_all_states_by_country/{0}'),
};

interface InstagramPosts {
  instaPhotos?: InstagramPost[];
  /** False on the last page. */
  next?: unknown;
  paging?: { after?: string };
}

const portfolio = {
  /** Pages count from 0. */
  getPortfolioImages: operation<[categoryId: Id, page: number], PortfolioImage[]>(
    'GET',
    'get_service_images/{0}/{1}',
  ),
  getAllTags: operation<[], ServiceTag[]>('GET', 'get_all_tags'),
  fetchInstaImages: operation<
    [sellerId: Id, { before: string; after: string; limit: number }],
    InstagramPosts
  >('POST', 'fetch_insta_images_v2/{0}'),
  disconnectInstagram: operation<[sellerId: Id], { message?: string }>('PUT', 'disconnect_instagram/{0}'),
  deletePortfolioImage: operation<[imageId: Id]>('GET', 'delete_service_image/{0}'),
  deletePortfolioImageV2: operation<
    [{ id: Id; parent_id: Id; parent_deleted: true } | { id: Id; parent_id: Id; children_deleted: true }]
  >('POST', 'remove_art_work'),
  updatePortfolioOrder: operation<[PortfolioImage[]]>('POST', 'update_order', { wrap: 'image_list' }),
  /** Artworks for an "image", clients for an "artist". */
  getSaveArtAndFollowers: operation<
    [{ type: 'image'; seller_id: Id } | { type: 'artist' }],
    (SavedArtwork | ClientFollower)[]
  >('POST', 'get_save_art_and_followers'),
  getImageSaveList: operation<[{ image_id: Id }], ClientFollower[]>('POST', 'get_image_save_list'),
};

const membership = {
  getSubscriptionPackagesV3: operation<[], SubscriptionPackage[]>('GET', 'v3/subscription_packages'),
  purchaseSubscriptionV2: operation<[MembershipChoice]>('POST', 'select_membership'),
  purchasePaygSubscription: operation<[AccessPurchase], { url: string }>('POST', 'activate_payg_plan'),
  customerPortalLink: operation<[], { url: string }>('GET', 'redirect_to_customer_portal'),
  saveCard: operation<[{ number: string; exp_month: string; exp_year: string; cvc: string; name: string }]>(
    'POST',
    'save_card/',
  ),
  getSuperArtistBadgeStatus: operation<[], { terms_violation?: unknown }[]>(
    'GET',
    'check_super_artist_badge',
  ),
  getTrackLevelsData: operation<[], TrackLevels>('GET', 'track_levels'),
};

const settings = {
  getNotificationLogs: operation<
    [Page],
    { notification?: NotificationLog[]; unreadNotification?: number | null }
  >('POST', 'get_notification_logs/'),
  updateNotificationLogs: operation<[read: { id: Id; is_read: 1 }[]]>('POST', 'update_notification_logs/'),
  getPushNotificationSetting: operation<[], PushPreferenceRow[]>('GET', 'get_notification_setting'),
  updatePushNotificationSetting: operation<[PushPreferenceRow[]]>('POST', 'notification_setting/'),
  getNotificationSetting: operation<
    [],
    { remainderEmail?: { status?: string | null } | null; transactionalEmail?: unknown }
  >('GET', 'email_subscription'),
  setNotificationSetting: operation<[{ status: 'active' | 'in_active' }], { success?: boolean }>(
    'POST',
    'change_subscription_setting/',
  ),
  getActiveInactiveLogs: operation<[], { action: string; created_date: string }[]>(
    'GET',
    'get_seller_action_logs',
  ),
};

const tools = {
  getLinkvaleLink: operation<[], LinkvaleLink[]>('GET', 'get_linkvale_links/'),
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
  getArtistReferralList: operation<[], ReferredArtist[]>('GET', 'check_refer_artist_progress/'),
};

export const profile = { ...forms, ...portfolio, ...membership, ...settings, ...tools };
