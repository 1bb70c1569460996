import type { DashboardData } from '../useDashboard';

/** The dialogs that open by themselves. */
export function Dialogs(_: DashboardData) {
  return null;
}
