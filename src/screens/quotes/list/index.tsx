import { NoInvoiceQuote, type SavedFirst } from '@/screens/documents';
import { useOpenOrder } from '@/screens/openOrder';
import { NotThere } from '@/widgets';

import { kinds, type OlderKind } from '../kinds';
import type { Documents } from '../useDocuments';
import type { Editor } from '../useQuoteEditor';

import { Cards } from './Cards';
import { Switch } from './Switch';

interface Props extends SavedFirst {
  documents: Documents;
  editor: Editor;
}

/** What an older order has in place of offers. */
export function OlderDocuments({ documents, editor, ...saving }: Props) {
  const { order } = useOpenOrder();
  const { quote: quotes, invoice: invoices } = documents;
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
