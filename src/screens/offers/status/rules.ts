import { isCompleted, StatusId } from '@/domain/orderStatus';

/** From where the seller may move a lead to each status. */
const sources: Record<number, number[]> = {
  [StatusId.new]: [StatusId.inConversation, StatusId.inactive, StatusId.lost],
  [StatusId.inConversation]: [StatusId.new, StatusId.inactive, StatusId.lost],
  [StatusId.quoted]: [StatusId.won, StatusId.inactive, StatusId.lost],
  [StatusId.won]: [StatusId.quoted, StatusId.inactive, StatusId.lost],
};

export function mayMove(from: number, to: number) {
  if (from === to) return false;
  return to === StatusId.inactive ? !isCompleted(from) : (sources[to] ?? []).includes(from);
}

/** Whether the seller has left a lead where it stood. One that they have answered is in conversation by itself. */
export const isUntouched = (before: number, now: number) => now === before || now === StatusId.inConversation;

/** An offer says that the lead has been quoted, wherever it stood before, unless it has come further. */
export const becomesQuoted = (status: number) =>
  status !== StatusId.quoted && status !== StatusId.won && !isCompleted(status);
