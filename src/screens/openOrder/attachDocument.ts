import type { DocumentName } from '@/core/records';
import { actions } from '@/core/store';

import { jumpTo } from './jumpTo';

/** Puts the paper of a document beside what the seller writes in the chat, once, and shows it there. */
export function attachDocument(link: string, document: DocumentName) {
  if (link) actions.updateAttachmentsLink([{ link, name: link.slice(link.lastIndexOf('/') + 1), document }]);
  jumpTo('chat');
}
