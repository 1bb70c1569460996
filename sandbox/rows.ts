import { stamp } from './clock';
import type { Data } from './data';
import { newOrder } from './data/orders/addOrder';
import type { World } from './world';

type Row = Record<string, unknown>;

function tableOf(data: Data, name: string) {
  const rows = Object.hasOwn(data, name) ? (data as unknown as Record<string, unknown>)[name] : undefined;
  return Array.isArray(rows) ? (rows as Row[]) : undefined;
}

const keyOf = (table: string) => (table === 'orders' ? 'order_id' : 'id');

/** What a new row holds where nothing else is said. */
function fresh(data: Data, table: string, row: Row, id: number, now: Date): Row {
  const at = stamp(now);
  if (table === 'orders') return { ...newOrder(data, row, id, now) };
  if (table === 'jobs') return { ...data.jobs[0], applied: 0, created_at: at, active_at: at };
  if (table === 'notifications')
    return { seller_id: 101, type: 'global', content: '', is_read: 0, created_at: at };
  if (table !== 'messages') return {};
  const common = { created_date: at, message: null, chat_img: '', call_id: null, notification_id: null };
  if (row.notification_type) return { ...common, notification_id: id };
  if (row.call_status) return { ...common, call_id: id };
  return { ...common, message: '', message_from: 'B', is_read: 0, event_status: '', sent_via: 'web' };
}

export function readRows({ data }: World, table: string, wanted: Record<string, string>) {
  return tableOf(data, table)?.filter((row) =>
    Object.entries(wanted).every(([name, value]) => String(row[name]) === value),
  );
}

export function addRow({ data, clock }: World, table: string, row: Row) {
  const rows = tableOf(data, table);
  if (!rows) return undefined;
  const id = data.nextId();
  const added = { ...fresh(data, table, row, id, clock.now()), [keyOf(table)]: id, ...row };
  rows.push(added);
  return added;
}

export function changeRow({ data }: World, table: string, id: string, changes: Row) {
  const row = tableOf(data, table)?.find((each) => String(each[keyOf(table)]) === id);
  return row && Object.assign(row, changes);
}
