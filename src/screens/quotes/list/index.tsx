import { NoInvoiceQuote, useLateDocuments, type SavedFirst } from '@/screens/documents';
import { useOpenOrder } from '@/screens/openOrder';
import { NotThere } from '@/widgets';

import { countOf } from '../counts';
import { documentsOf } from '../editor/documentsOf';
import { kinds, type OlderKind, type Row } from '../kinds';
import type { Documents } from '../useDocuments';
import type { Editor } from '../useQuoteEditor';

import { Cards } from './Cards';
import { Switch } from './Switch';

const countsOf = (kind: OlderKind, rows: Row[] = []) => rows.map((row) => countOf(kind, row));

interface Props extends SavedFirst {
  documents: Documents;
  editor: Editor;
}

/** What an older order has in place of offers. */
export function OlderDocuments({ documents, editor, ...saving }: Props) {
  const { order } = useOpenOrder();
  const { quote: quotes, invoice: invoices } = documents;
  useLateDocuments(documentsOf('quote', documents), countsOf('quote', quotes.data));
  useLateDocuments(documentsOf('invoice', documents), countsOf('invoice', invoices.data));
  const coming = [invoices, quotes].find(({ data, state }) => !data && state === 'loading');
  if (!order || coming) return coming ? <NotThere {...coming} /> : null;

  const create = (kind: OlderKind) => ({
    label: `Create ${kinds[kind].title}`,
    onPress: () => editor.add(kind),
  });
  if (quotes.state === 'empty' && invoices.state === 'empty') {
    return <NoInvoiceQuote txt="Quote & Invoice" buttons={[create('quote'), create('invoice')]} />;
  }

  const side = editor.side ?? (invoices.state === 'empty' ? 'quote' : 'invoice');
  const shown = documents[side];
  return (
    <>
      <Switch shown={side} onPress={editor.setSide} />
      {!shown.data ? (
        <NotThere {...shown} failed={`The ${side}s could not be loaded.`} picture={null} />
      ) : shown.data.length ? (
        <Cards key={side} kind={side} order={order} documents={documents} editor={editor} {...saving} />
      ) : (
        <NoInvoiceQuote txt={kinds[side].title} buttons={[create(side)]} />
      )}
    </>
  );
}
