import { useState } from 'react';

import type { OlderKind } from '../kinds';

import { OpeningForm } from './OpeningForm';
import { SavedDocument, type Saved } from './SavedDocument';

interface Props {
  kind: OlderKind;
  /** The number of the document to change; missing for a new one. */
  count: number | undefined;
  /** The document is with the server, and from now on that one is changed. */
  onSaved: (count: number) => void;
  onClose: () => void;
}

/** Writes a quote or an invoice, and shows what became of it. */
export function DocumentView({ kind, count, onSaved, onClose }: Props) {
  const [date] = useState(() => new Date());
  const [saved, setSaved] = useState<Saved>();

  if (saved) {
    return (
      <SavedDocument {...saved} kind={kind} date={date} onEdit={() => setSaved(undefined)} onDone={onClose} />
    );
  }
  return (
    <OpeningForm
      kind={kind}
      count={count}
      onClose={onClose}
      onSaved={(its) => {
        setSaved(its);
        onSaved(its.count);
      }}
    />
  );
}
