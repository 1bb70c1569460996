import { useState } from 'react';

import { OpenDocument } from '@/screens/documents';

import type { OlderKind } from '../kinds';
import type { Editor } from '../useQuoteEditor';

import { DocumentForm } from './DocumentForm';
import { documentsOf } from './documentsOf';
import { SavedDocument, type Saved } from './SavedDocument';

interface Props {
  kind: OlderKind;
  editor: Editor;
}

/** Writes a quote or an invoice, and shows what became of it. */
export function DocumentView({ kind, editor }: Props) {
  const { documents, count, saved: tellSaved, goOn, close } = editor;
  const [date] = useState(() => new Date());
  const [saved, setSaved] = useState<Saved>();

  if (saved) {
    return (
      <SavedDocument
        {...saved}
        kind={kind}
        date={date}
        onEdit={() => {
          goOn(kind, saved.count);
          setSaved(undefined);
        }}
        onDone={close}
      />
    );
  }
  return (
    <OpenDocument source={documentsOf(kind, documents)} count={count} goOn={(its) => goOn(kind, its)}>
      {(opening) => (
        <DocumentForm
          opening={opening}
          onClose={close}
          onSaved={(its) => {
            setSaved(its);
            tellSaved(kind, count === undefined);
          }}
        />
      )}
    </OpenDocument>
  );
}
