import type { Run } from '@/core/hooks';
import { refreshPackages, refreshSeller, refreshServiceData, refreshStatuses } from '@/core/refresh';
import { getSeller } from '@/core/store';
import { loadDrafts } from '@/domain/drafts';
import { SubscriptionRole } from '@/domain/tiers';

/** What the rows, the groups and the conversations behind them take from the store. */
export async function refreshRecords({ goesOn }: Run) {
  void loadDrafts();
  await refreshStatuses();
  if (!goesOn()) return;
  const tier = getSeller()?.subscription_role;
  if (tier !== SubscriptionRole.silver && tier !== null) void refreshPackages();
  await refreshSeller();
  if (goesOn()) await refreshServiceData();
}
