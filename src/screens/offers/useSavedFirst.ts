import { useSend } from '@/core/hooks';
import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import type { DocumentName } from '@/core/records';
import { hasUnsaved, saveFirst, type SavedFirst } from '@/screens/documents';
import { stillOpen, useHasStayed, useOpenOrder } from '@/screens/openOrder';
import { documentsOf } from '@/screens/quotes';

import { useOffers } from './editor';

/** Gives the one of some documents that has changes which aren't saved, if any. Null means that nobody can tell. */
export function useUnsaved() {
  const { order } = useOpenOrder();
  const offers = useOffers();
  return async (documents: DocumentName[]) => {
    if (!order) return null;
    const found = await Promise.all(
      documents.map(({ kind, count }) =>
        kind === 'offer' ? hasUnsaved(offers, order, count) : hasUnsaved(documentsOf(kind), order, count),
      ),
    );
    return documents[found.indexOf(true)] ?? (found.includes(undefined) ? null : undefined);
  };
}

/** What isn't saved yet is shown first, or the client would hear of an older sum. */
export function useSavedFirst(): SavedFirst {
  const { orderId, askPanel } = useOpenOrder();
  const unsavedOf = useUnsaved();
  const hasStayed = useHasStayed();
  const [send, isChecking] = useSend(`look at the documents of order ${orderId}`);

  const savedFirst: SavedFirst['savedFirst'] = (documents, act) => {
    if (!documents.length) return void act();
    void send(async () => {
      const isOpen = stillOpen();
      const unsaved = await unsavedOf(documents);
      if (!isOpen()) return;
      if (unsaved) {
        const { kind, count } = unsaved;
        if (!hasStayed()) return ShowMessage.message(saveFirst(kind, `Your ${kind} ${orderId}-${count}`));
        ShowMessage.message(saveFirst(kind));
        askPanel(kind, count);
      } else if (unsaved === null) ShowMessage.message(COMMON_FAILURE);
      else act();
    });
  };
  return { savedFirst, isChecking };
}
