import type { PlainRoute } from '@/core/navigation';

/** The first path segment of a web link, with its query, and the screen that it names. */
const routes: Record<string, PlainRoute> = {
  login: 'LogIn',
  dashboard: 'Dashboard',
  'orders-inquiries': 'Order',
  'find-jobs': 'OpenJob',
  profile: 'EditProfile',
  'art-work': 'Portfolio',
  accounts: 'AccountDetails',
  reviews: 'Reviews',
  transactions: 'Transactions',
  badges: 'Badges',
  settings: 'Settings',
  'settings?profile_visibility': 'ProfileVisibility',
  'settings?vacation_mode': 'ProfileVisibility',
  'settings?change_password': 'ChangePassword',
  'settings?notification_settings': 'NotificationSetting',
  'settings?delete_accountt': 'DeleteAccount',
  help: 'HowItWorks',
  'help?how_it_works': 'HowItWorks',
  'help?faq': 'FAQ',
  stallwick: 'Stallwick',
  notification: 'Notifications',
  sales: 'Sales',
  'referral-tracking': 'ReferralTracking',
};

/** The pages of the seller site that Android brings to the app, as a build describes them. */
export const claimedPages = [
  ...[...new Set(Object.keys(routes).map((segment) => segment.split('?')[0]))].map((name) => ({
    path: `/${name}`,
  })),
  ...['orders-inquiries', 'find-jobs'].map((name) => ({ pathPrefix: `/${name}/` })),
];

export const GetUniversalLinkingPath = (segment: string): PlainRoute | '' =>
  Object.hasOwn(routes, segment) ? routes[segment] : '';

export type LinkTarget =
  | { route: 'OrderConversation'; orderId: number }
  | { route: 'JobDetails'; jobId: number }
  | { route: PlainRoute };

/** The screen that a web link opens, if it names one of ours. */
export function webLinkTarget(link: string, signedIn: boolean): LinkTarget | undefined {
  if (!link.includes('https')) return undefined;
  const [, , , segment = '', idText = ''] = link.split('/');
  const named = GetUniversalLinkingPath(segment);
  if (!named) return undefined;
  if (!signedIn) return { route: 'LogIn' };
  if (named === 'LogIn') return { route: 'Dashboard' };
  const id = parseInt(/^\d+/.exec(idText)?.[0] ?? '', 10);
  if (named === 'Order' && id) return { route: 'OrderConversation', orderId: id };
  if (named === 'OpenJob' && id) return { route: 'JobDetails', jobId: id };
  return { route: named };
}
