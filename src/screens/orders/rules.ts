import type { Id } from '@/core/api';
import { plainDigits } from '@/core/helpers/plainDigits';
import type { OrderStatusListItem, OrderSummary } from '@/core/records';
import type { ListState } from '@/core/store';
import { clientName } from '@/domain/clientName';
import { StatusId } from '@/domain/orderStatus';

type GroupKey = 'All' | 'Leads' | 'Jobs' | 'Archived' | number;

/** The orders that the screen shows at a time. */
export interface Group {
  key: GroupKey;
  heading: string;
}

export const ALL: Group = { key: 'All', heading: 'All' };
const ACTIVE_LEADS: Group = { key: 'Leads', heading: 'Active Leads' };
const JOBS_APPLIED: Group = { key: 'Jobs', heading: 'Jobs Applied' };
const ARCHIVED_LEADS: Group = { key: 'Archived', heading: 'Archived Leads' };

const { inactive, completed, quoted, lost, completedByAdmin } = StatusId;

/** Answered by the seller, and the client hasn't written back. */
const isJobApplication = ({ job_id, total_conversation, type_of_order }: OrderSummary) =>
  job_id != null && total_conversation === 0 && type_of_order !== 'send_message';

/** How many messages the seller hasn't read yet. */
export const unreadCount = ({ is_read }: OrderSummary) => is_read ?? 0;

export const isUnread = ({ is_read }: OrderSummary) => is_read !== 0;

/** Two statuses are shown together with the one that only the marketplace can set. */
const companions: Partial<Record<GroupKey, number>> = {
  [inactive]: lost,
  [completed]: completedByAdmin,
};

export function ordersIn(orders: OrderSummary[], key: GroupKey) {
  if (key === 'All') return orders.filter((order) => !isJobApplication(order));
  if (key === 'Jobs') return orders.filter(isJobApplication);
  if (key === 'Leads') return orders.filter(({ order_status }) => [1, 2, 3, 4].includes(order_status));
  const statuses = [key, companions[key]];
  return orders.filter(({ order_status }) => statuses.includes(order_status));
}

/** Both halves keep the order in which the server sent them. */
export const unreadFirst = (orders: OrderSummary[]) => [
  ...orders.filter(isUnread),
  ...orders.filter((order) => !isUnread(order)),
];

/** Made once for each order: a search goes through thousands at every letter. */
const searchKeys = new WeakMap<OrderSummary, string>();

function searchKeyOf(order: OrderSummary) {
  const known = searchKeys.get(order);
  if (known !== undefined) return known;
  const key = `${clientName(order.user_first, order.user_last)} ${order.order_id}`.toLowerCase();
  searchKeys.set(order, key);
  return key;
}

/** Finds what sellers see of an order: the client's first name, the initial of the last, and the number. */
export function searchOrders(orders: OrderSummary[], text: string) {
  // Between a name and a number stands the initial that nobody types.
  const words = plainDigits(text).toLowerCase().replace('#', '').trim().split(/\s+/);
  return orders.filter((order) => words.every((word) => searchKeyOf(order).includes(word)));
}

/** The same orders as they are now. */
export function renewed(shown: OrderSummary[], orders: OrderSummary[]) {
  const newest = new Map<Id, OrderSummary>(orders.map((order) => [order.order_id, order]));
  return shown.map((order) => newest.get(order.order_id) ?? order);
}

const groupOfStatus = ({ order_status_id, order_status }: OrderStatusListItem): Group => ({
  key: order_status_id,
  heading: order_status,
});

interface Choice {
  group: Group;
  label: string;
}

/** What the seller can choose from. A rejected artist can't apply for jobs but may have done so before. */
export function choicesOf(statuses: OrderStatusListItem[], orders: OrderSummary[], role: unknown): Choice[] {
  const plain = (group: Group) => ({ group, label: group.heading });
  const counted = (group: Group) => {
    const count = group.key === inactive ? '' : `(${ordersIn(orders, group.key).length})`;
    return { group, label: `${group.heading}  ${count}` };
  };
  return [
    plain(ALL),
    plain(ACTIVE_LEADS),
    ...(role !== 1 || orders.some(isJobApplication) ? [plain(JOBS_APPLIED)] : []),
    ...statuses
      .filter(({ status_type }) => status_type !== 'admin')
      .map((item) => counted(groupOfStatus(item))),
    plain(ARCHIVED_LEADS),
  ];
}

export type DisplayType = Exclude<ListState['orderDisplayType'], ''>;

/** The group that a figure of the dashboard stands for, also while the labels of the statuses are missing. */
export function groupAskedFor(type: DisplayType, statuses: OrderStatusListItem[]): Group {
  if (type === 'AllActiveLeads') return ACTIVE_LEADS;
  const status = statuses.find(({ order_status }) => order_status === type);
  return status ? groupOfStatus(status) : { key: type === 'Quoted' ? quoted : completed, heading: type };
}
