import { signedInScreens, signedOutScreens, type Screen } from './routeTable';

const FROM_OPENER = 'routes';
/** Screens outside the tables. */
const otherTitles: Record<string, string> = {
  Dashboard: 'Dashboard',
  Order: 'Orders',
  OpenJob: 'Open Jobs',
  Profile: 'You',
  More: 'More',
  OrderConversation: 'Order',
  JobDetails: 'Job Details',
};
const screens: Record<string, Screen<unknown>> = { ...signedInScreens, ...signedOutScreens };

export function titleOf({ name, params }: { name: string; params?: object }) {
  const title = screens[name]?.title ?? otherTitles[name] ?? name;
  return title === FROM_OPENER ? ((params as { title?: string } | undefined)?.title ?? '') : title;
}
