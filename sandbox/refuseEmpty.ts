import { no, served, type OperationName } from './operations/call';

/** `true`, or the status to refuse with. */
export type RefusesEmpty = boolean | 404;

/** What gives something reads it. Only these write, and may yet have nothing to give. */
const writes: OperationName[] = ['updateOrderStatus', 'updateJobsFavouriteList'];

const isNone = (value: unknown): boolean =>
  !value || (typeof value === 'object' && Object.values(value).every(isNone));

/** The answer of a marketplace that refuses to give what doesn't exist yet. */
export function refuseEmpty(
  name: OperationName,
  reply: { status: number; body: unknown },
  refuses: RefusesEmpty,
) {
  const { success, result } = Object(reply.body);
  const isRead = 'reply' in served[name] && !writes.includes(name);
  if (!refuses || !isRead || !success || !isNone(result)) return reply;
  return { status: refuses === true ? 200 : refuses, body: no('No data found') };
}
