import type { PushPreferenceRow } from '@/core/records';

type Kind = PushPreferenceRow['notification'];

const kinds: Kind[] = ['job', 'transactional', 'project'];

const jobIn = (rows: PushPreferenceRow[]) => rows.find(({ notification }) => notification === 'job');

/** Who has never chosen anything gets everything. The server may hold two rows then, or none. */
export function hasJobAlerts(rows: PushPreferenceRow[]) {
  const job = jobIn(rows);
  return job ? job.push === 1 : rows.length === 0 || rows.length === 2;
}

/**
 * All that the server keeps after the switch was turned. It forgets what isn't sent: rows that it has go back
 * as they are, and those that it lacks are added.
 */
export function withJobAlerts(rows: PushPreferenceRow[], on: boolean, seller_id: number | undefined) {
  const missing = kinds.filter((kind) => !rows.some(({ notification }) => notification === kind));
  const all = [
    ...rows,
    ...missing.map((notification): PushPreferenceRow => ({
      notification,
      user_type: 'seller',
      email: 1,
      text: 1,
      push: 1,
      seller_id,
    })),
  ];
  const job = jobIn(all);
  return all.map((row): PushPreferenceRow => (row === job ? { ...row, push: on ? 1 : 0 } : row));
}

export interface EmailSubscriptionStatus {
  remainderEmail?: { status?: string | null } | string | null;
  /** Those of the seller's addresses that get no reminders. */
  transactionalEmail?: unknown;
}

const RECEIVING = ['Engaged', 'Active', 'Transactional'];

export interface Subscriptions {
  transactional: boolean;
  /** Missing when the server doesn't say. */
  reminders?: boolean;
}

export function subscriptionsOf(held: EmailSubscriptionStatus): Subscriptions {
  const { remainderEmail, transactionalEmail: without } = held;
  const status = typeof remainderEmail === 'object' ? remainderEmail?.status : undefined;
  return {
    transactional: RECEIVING.includes(status ?? ''),
    ...(Array.isArray(without) && { reminders: !without.length }),
  };
}
