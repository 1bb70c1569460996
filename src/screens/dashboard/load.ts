import { MixPanelTrack } from '@/core/analytics';
import { ApiCall, resultOf, rowsOf } from '@/core/api';
import { dayjs } from '@/core/dates';
import type { Found, StepsRun } from '@/core/hooks';
import type { DashboardKpiCount, Transaction } from '@/core/records';
import { refreshSeller } from '@/core/refresh';
import { actions, getSeller, getState } from '@/core/store';
import { withoutSize } from '@/domain/artworks';
import { CategoryId, isChosen } from '@/domain/categories';
import { earningsOf } from '@/domain/earnings';
import { amountText } from '@/domain/money';

export async function loadSeller() {
  const seller = await refreshSeller();
  if (!seller) return undefined;
  const { seller_id, first_name, last_name, country, email } = seller;
  MixPanelTrack.dashboard(seller_id, [first_name, last_name].join(' '), country, email);
  return seller;
}

export async function loadCounts() {
  const noOrders: DashboardKpiCount = { quotedCount: 0 };
  const counts = resultOf(await ApiCall.getDashboardKpiCount(), noOrders);
  const unread = counts?.unReadOrderCount;
  if (unread != null && unread !== getState().unreadOrdersCount) actions.setUnreadOrderCount(unread);
  return counts;
}

export const loadRating = async () => rowsOf(await ApiCall.getAverageReviews(getSeller()!.seller_id));

interface Earnings {
  payments: Transaction[];
  /** What they come to. */
  total: string;
}

export async function loadEarnings({ known, tell }: StepsRun<Earnings>): Promise<Found> {
  const seller = getSeller()!;
  const reply = await ApiCall.getTransactions({ seller_id: seller.seller_id });
  const payments = rowsOf(reply, known().payments);
  if (!payments) return 'failed';
  tell({ payments, total: payments.length ? amountText(await earningsOf(payments, seller)) : '0' });
  return 'there';
}

/** Counted once in a run of the app. */
export async function loadViews() {
  const known = getState().profileViewList;
  const today = dayjs();
  const rows =
    known ??
    rowsOf(
      await ApiCall.getEventCount({
        from_date: today.subtract(30, 'day').format('YYYY-MM-DD'),
        to_date: today.format('YYYY-MM-DD'),
        event: ['Artist Detail Page'],
        artist: getSeller()!.seller_id,
      }),
    );
  if (!rows) return undefined;
  // What is refused may be there the next time.
  if (!known && rows.length) actions.setProfileCount(rows);
  return rows.reduce((sum, { eventCount }) => sum + (eventCount ?? 0), 0);
}

export async function loadUnread() {
  const log = resultOf(await ApiCall.getNotificationLogs({ limit: 5, page: 1 }));
  return log?.unreadNotification ?? undefined;
}

/** The artworks for sale whose size clients can't see. */
export async function loadUnmeasured() {
  if (!isChosen(getSeller(), CategoryId.canvas)) return [];
  const artworks = rowsOf(await ApiCall.getPortfolioImages(CategoryId.canvas, 0));
  return artworks?.filter(withoutSize);
}
