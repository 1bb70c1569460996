import { PreLogInRoutes, SellerLoginRoutes } from './routeTable';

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
const titles = new Map(
  [...SellerLoginRoutes, ...PreLogInRoutes].map(({ name, title }) => [name as string, title]),
);

export function titleOf({ name, params }: { name: string; params?: object }) {
  const title = titles.get(name) ?? otherTitles[name] ?? name;
  return title === FROM_OPENER ? ((params as { title?: string } | undefined)?.title ?? '') : title;
}
