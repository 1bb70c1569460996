import type { InvoiceRecord, OrderDetails, QuoteRecord } from '@/core/records';
import {
  Deck,
  DeleteDocument,
  trackOrder,
  useAsked,
  whatIsSent,
  type Deletion,
  type SavedFirst,
} from '@/screens/documents';
import type { Loaded } from '@/screens/openOrder';

import { countOf, trackedId } from '../counts';
import { kinds, type OlderKind, type Row } from '../kinds';
import type { Documents } from '../useDocuments';
import type { Editor } from '../useQuoteEditor';

import { isSettled } from './facts';
import { InvoiceCard } from './InvoiceCard';
import { QuoteCard } from './QuoteCard';

interface Props extends SavedFirst {
  kind: OlderKind;
  order: OrderDetails;
  documents: Documents;
  editor: Editor;
}

/** Nobody pays quotes. */
const isPaid = (row: Row) => isSettled(row as InvoiceRecord);

/** The order's quotes, or its invoices. */
export function Cards({ kind, order, documents, editor, savedFirst, isChecking }: Props) {
  const panel = documents[kind] as Loaded<Row>;
  const rows = panel.data ?? [];
  const [deleted, setDeleted] = useAsked((count) =>
    rows.find((row) => countOf(kind, row) === count && !isPaid(row)),
  );

  function deletionOf(row: Row): Deletion {
    const { title, list, remove } = kinds[kind];
    const count = countOf(kind, row);
    const isIt = (each: Row) => countOf(kind, each) === count;
    return {
      what: whatIsSent(kind, order.order_id, count),
      write: () => remove(row.id, count),
      async look(isAsked) {
        const known = panel.data?.filter((each) => !isAsked || !isIt(each));
        const listed = await list(order.order_id, known);
        if (!listed) return undefined;
        panel.change(() => listed);
        const now = listed.find(isIt);
        if (!now) return 'gone';
        return isPaid(now) ? 'paid' : 'there';
      },
      track: () => trackOrder(order, `Delete ${title}`, trackedId(kind, order.order_id, count)),
      onGone() {
        panel.change((listed) => listed.filter((each) => !isIt(each)));
        void panel.reload();
      },
    };
  }

  function cardOf(row: Row) {
    const count = countOf(kind, row);
    const card = {
      order,
      onEdit: () => editor.edit(kind, count),
      onDelete: () => setDeleted(count),
      savedFirst: (act: () => void) => savedFirst([{ kind, count }], act),
      isChecking,
    };
    if (kind === 'invoice') return <InvoiceCard {...card} invoice={row as InvoiceRecord} />;
    return (
      <QuoteCard
        {...card}
        quote={row as QuoteRecord}
        onConverted={async () => {
          await documents.invoice.reload();
          editor.setSide('invoice');
        }}
      />
    );
  }

  return (
    <>
      <Deck
        content={JSON.stringify(rows)}
        cards={rows.map((row) => ({ key: countOf(kind, row), card: cardOf(row) }))}
        step={kind === 'quote' ? 50 : 60}
      />
      <DeleteDocument
        kind={kind}
        deletion={deleted && deletionOf(deleted)}
        onClose={() => setDeleted(undefined)}
      />
    </>
  );
}
