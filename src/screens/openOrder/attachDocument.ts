import { actions } from '@/core/store';

import { jumpTo } from './jumpTo';

/** Puts a document of the order beside what the seller writes in the chat, once, and shows it there. */
export function attachDocument(link: string) {
  if (link) actions.updateAttachmentsLink([{ link, name: link.slice(link.lastIndexOf('/') + 1) }]);
  jumpTo('chat');
}
