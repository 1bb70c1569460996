import { useState } from 'react';

import { useOnTrue } from '@/core/hooks';
import { actions, useStore } from '@/core/store';
import { closeEditors } from '@/domain/orderEditors';
import { trackOrder } from '@/screens/documents';
import { useOpenOrder, usePanelRequest } from '@/screens/openOrder';

import { trackedId } from './counts';
import { kinds, type OlderKind } from './kinds';
import type { Documents } from './useDocuments';

/** Opens the editor, which takes the place of the panel, and knows which document it is about. */
export function useQuoteEditor(documents: Documents, quoted: (isNew: boolean) => void) {
  const { order } = useOpenOrder();
  const isQuote = useStore((state) => state.quoteAddEditView);
  const isInvoice = useStore((state) => state.invoiceAddEditView);
  const kind: OlderKind | undefined = isQuote ? 'quote' : isInvoice ? 'invoice' : undefined;
  /** What was opened last; without a count it is a new one. */
  const [opened, setOpened] = useState<{ kind: OlderKind; count?: number }>();
  /** The list that the seller has chosen to see. */
  const [side, setSide] = useState<OlderKind>();
  // A save that nobody has heard of may have arrived.
  useOnTrue(!kind, () => opened && void documents[opened.kind].reload());

  function show(its: OlderKind, count?: number) {
    setOpened({ kind: its, count });
    if (its === 'quote') actions.setQuoteAddEditView(true);
    else actions.setInvoiceAddEditView(true);
  }

  function edit(its: OlderKind, edited: number) {
    if (!order) return;
    trackOrder(order, `Edit ${kinds[its].title}`, trackedId(its, order.order_id, edited));
    show(its, edited);
  }
  usePanelRequest('quote', (asked) => edit('quote', asked!));
  usePanelRequest('invoice', (asked) => edit('invoice', asked!));

  return {
    documents,
    kind,
    count: opened?.count,
    side,
    setSide,
    add(its: OlderKind) {
      if (!order) return;
      trackOrder(order, `Create ${kinds[its].title}`);
      show(its);
    },
    edit,
    /** The document is with the server, even if the seller has left the editor meanwhile. */
    saved(its: OlderKind, isNew: boolean) {
      quoted(isNew);
      setSide(its);
    },
    /** The seller goes on with what they have just saved. */
    goOn: (its: OlderKind, count: number) => setOpened({ kind: its, count }),
    close: closeEditors,
  };
}

export type Editor = ReturnType<typeof useQuoteEditor>;
