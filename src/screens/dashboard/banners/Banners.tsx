import type { DashboardData } from '../useDashboard';

/** What needs the seller's attention, above the greeting. */
export function Banners(_: DashboardData) {
  return null;
}
