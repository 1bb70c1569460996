import type { SellerDetails } from '@/core/records';

import { event, type Tier, type Value } from '../event';
import {
  arg,
  field,
  orEmpty,
  passedTier,
  quote,
  raw,
  rawField,
  stored,
  storedRole,
  storedTier,
  text,
  tier,
} from '../properties';

/** The registration also holds the password and the prices, which are nobody else's business. */
interface Registration {
  FirstName: string;
  LastName: string;
  email: string;
  phone?: Value;
  deposit?: Value;
  location?: { city?: string; country?: string } | null;
}

export const accountEvents = {
  logIn: event<[email: Value]>(
    'Login',
    { email: arg(1), pathname: '/login' },
    { identity: { profile: { email: arg(1), USER_ID: arg(1), type: 'Login' }, by: raw(1) } },
  ),
  authLogin: event<[sellerId: Value, name: Value, email: Value, kind: 'Google' | 'Apple']>(
    'Auth Login',
    { artist: arg(1), artistName: arg(2), email: arg(3), type: arg(4), pathname: '/login' },
    { identity: { profile: { $email: arg(3), USER_ID: arg(3), type: 'Login' }, by: raw(3) } },
  ),
  forgotPassword: event<[email: Value]>('Forgot Password', { email: arg(1), pathname: '/login' }),
  signUp: event<[registration: Registration, categories: string[]]>(
    'Artist Signup Form',
    {
      Name: ([{ FirstName, LastName }]) => `${FirstName} ${LastName}`,
      Email: field(1, 'email'),
      Phone: field(1, 'phone'),
      Deposit_Required: field(1, 'deposit'),
      City: ([{ location }]) => text(location?.city),
      Country: ([{ location }]) => text(location?.country),
      Skills: arg(2),
      pathname: '/artist-signup',
    },
    {
      identity: {
        profile: { $email: field(1, 'email'), USER_ID: field(1, 'email'), type: 'Sign up' },
        by: rawField(1, 'email'),
      },
    },
  ),
  suspendedArtist: event<[sellerId: Value, name: Value, email: Value]>('Suspended Artist', {
    artist: arg(1),
    artistName: arg(2),
    email: arg(3),
    pathname: '/suspended-artist',
  }),
  quiz: event<[sellerId: Value, status: string, action: string]>('Quiz', {
    artist: arg(1),
    status: arg(2),
    action: arg(3),
    ...storedTier,
  }),
  newPlatformAgreement: event<[sellers: SellerDetails[], orderId: Value, action: string]>(
    'New Platform Agreement',
    {
      artist: field(1, 'seller_id'),
      orderId: orEmpty(2),
      action: arg(3),
      agreement_status: ([sellers]) => sellers[0]?.new_platform_agreement === 1,
      ...passedTier(1),
      pathname: '/orders-inquiries',
    },
  ),
  forceAppUpdate: event<
    [sellerId: Value, email: Value, appVersion: Value, buildNumber: Value, mandatory: Value, action: string]
  >('Force App Update', {
    artist: arg(1),
    email: arg(2),
    appVersion: arg(3),
    appVersionCode: arg(4),
    mandatoryUpdate: arg(5),
    action: arg(6),
    ...storedRole,
  }),
  notificationAlert: event<
    [sellerId: Value, sellerRole: Value, ...tier: Tier, action: string, source?: string]
  >('Notification Off Alert', {
    artistId: arg(1),
    seller_role: arg(2),
    ...tier(3, 4),
    action: arg(5),
    source: arg(6),
  }),
  universalLinking: event<
    [sellerId: Value, sellerRole: Value, ...tier: Tier, link: Value, targetScreen: Value]
  >('Universal Linking', {
    artistId: arg(1),
    seller_role: arg(2),
    ...tier(3, 4),
    url: arg(5),
    appPath: arg(6),
  }),
  pushNotification: event<[notificationType: Value, link?: Value, id?: Value]>('Push Notification Click', {
    artistId: stored('seller_id'),
    ...storedTier,
    type: orEmpty(1),
    url: orEmpty(2),
    orderId: orEmpty(3),
  }),
  webViewReload: event<[sellerId: Value, pageLink: Value]>('Web View Reload', {
    artistId: arg(1),
    url: arg(2),
  }),
  logOut: event<[sellerId: Value, pathname: string]>('Logout', {
    artist: arg(1),
    pathname: arg(2),
    ...storedRole,
  }),
  intercomPages: event<[name: string]>(arg(1), { pathname: 'More', ...storedRole }),
  help: event<[page: string]>('Help', { pathname: '/help', action: raw(1), ...storedRole }),
  settings: event('Settings', { pathname: '/settings', ...storedRole }),
  changePassword: event('Change Password', { pathname: '/change-password', ...storedRole }),
  pauseProfile: event<[sellerId: Value, email: Value, name: Value, country: Value, action: string]>(
    'Pause Profile',
    {
      artist: arg(1),
      email: arg(2),
      artistName: arg(3),
      artistLocation: arg(4),
      action: arg(5),
      ...storedRole,
      pathname: '/settings',
    },
  ),
  deleteAccount: event<
    [sellerId: Value, email: Value, name: Value, country: Value, reason: Value, action: string]
  >('Delete Account', {
    artist: arg(1),
    email: arg(2),
    artistName: arg(3),
    artistLocation: arg(4),
    reasonNotes: ([, , , , reason]) => quote(reason || ''),
    action: arg(6),
    pathname: '/accounts',
    ...storedRole,
  }),
  postMarkEmailStatus: event<[sellerId: Value, status: string]>('Postmark Email', {
    artist: arg(1),
    action: arg(2),
    pathname: '/settings',
    ...storedTier,
  }),
  elasticEmailStatus: event<[sellerId: Value, action: string]>('Elastic Email', {
    artist: arg(1),
    action: arg(2),
    pathname: '/settings',
    ...storedTier,
  }),
  pustNotification: event<
    [sellerId: Value, notificationKind: Value, emailSetting: Value, textSetting: Value, pushSetting: Value]
  >('Push Notification', {
    artist: arg(1),
    type: arg(2),
    email: arg(3),
    text: arg(4),
    push: arg(5),
    pathname: '/settings',
    ...storedTier,
  }),
  notifications: event<
    [sellerId: Value, notificationType: Value, userId: Value, orderId: Value, action: string, ...tier: Tier]
  >('Notifications', {
    artist: arg(1),
    notification_type: arg(2),
    buyer_id: arg(3),
    order_id: arg(4),
    action: arg(5),
    ...tier(6, 7),
    pathname: '/notification',
  }),
};
