import { PreLogInRoutes, SellerLoginRoutes } from './routeTable';

const FROM_OPENER = 'routes';
const tabTitles: Record<string, string> = {
  Dashboard: 'Dashboard',
  Order: 'Orders',
  OpenJob: 'Open Jobs',
  Profile: 'You',
  More: 'More',
};
const titles = new Map(
  [...SellerLoginRoutes, ...PreLogInRoutes].map(({ name, title }) => [name as string, title]),
);

export function titleOf({ name, params }: { name: string; params?: object }) {
  const title = titles.get(name) ?? tabTitles[name] ?? name;
  return title === FROM_OPENER ? ((params as { title?: string } | undefined)?.title ?? '') : title;
}
