import type { Id, Response, ServerReply } from '@/core/api';
import { open } from '@/core/navigation';
import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import type { UploadedFile } from '@/core/records';
import { attachDocument, stillOpen } from '@/screens/openOrder';

import { kinds, type OlderKind } from './kinds';

function addressIn(reply: Response<unknown> | undefined) {
  const address = typeof reply?.data === 'string' ? reply.data.trim() : '';
  return reply && reply.status < 400 && /^https?:\/\/\S+$/.test(address) ? address : undefined;
}

/**
 * The address of a document's paper. The seller is told when anything else comes back, unless they have left the
 * order: its paper has no place in another one.
 */
async function paperOf(kind: OlderKind, id: Id, count: number) {
  const isOpen = stillOpen();
  const reply = await kinds[kind].paper(id, count);
  if (!isOpen()) return undefined;
  const address = addressIn(reply);
  if (!address)
    ShowMessage.message((reply?.data as ServerReply | undefined | null)?.message || COMMON_FAILURE);
  return address;
}

/** `id` is the order's, or the number that the document itself shows. It opens only for whoever still waits for it. */
export async function viewPaper(kind: OlderKind, id: Id, count: number, isAwaited: () => boolean) {
  const link = await paperOf(kind, id, count);
  if (link && isAwaited()) open('PdfScreen', { link });
}

/** Puts it beside what the seller writes in the chat. */
export async function attachPaper(kind: OlderKind, orderId: Id, count: number) {
  const link = await paperOf(kind, orderId, count);
  if (link) attachDocument(link, { kind, count });
}

/**
 * Has the server make the attached ones anew, and tells whether it has: each shows its document as it was when the
 * paper was made, and the one that follows on a save may have got lost.
 */
export async function renewPapers(orderId: Id, files: UploadedFile[]) {
  const made = files.map(
    async ({ document }) =>
      !document ||
      document.kind === 'offer' ||
      addressIn(await kinds[document.kind].paper(orderId, document.count)) !== undefined,
  );
  return (await Promise.all(made)).every(Boolean);
}
