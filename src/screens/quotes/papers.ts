import type { Id, ServerReply } from '@/core/api';
import { open } from '@/core/navigation';
import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import { attachDocument, stillOpen } from '@/screens/openOrder';

import { kinds, type OlderKind } from './kinds';

/**
 * The address of a document's paper. The seller is told when anything else comes back, unless they have left the
 * order: its paper has no place in another one.
 */
async function paperOf(kind: OlderKind, id: Id, count: number) {
  const isOpen = stillOpen();
  const reply = await kinds[kind].paper(id, count);
  if (!isOpen()) return undefined;
  const said = reply?.data;
  const address = typeof said === 'string' ? said.trim() : '';
  if (reply && reply.status < 400 && /^https?:\/\/\S+$/.test(address)) return address;
  ShowMessage.message((said as ServerReply | undefined | null)?.message || COMMON_FAILURE);
  return undefined;
}

/** `id` is the order's, or the number that the document itself shows. */
export async function viewPaper(kind: OlderKind, id: Id, count: number) {
  const link = await paperOf(kind, id, count);
  if (link) open('PdfScreen', { link });
}

/** Puts it beside what the seller writes in the chat. */
export async function attachPaper(kind: OlderKind, orderId: Id, count: number) {
  const link = await paperOf(kind, orderId, count);
  if (link) attachDocument(link, { kind, count });
}
