import { useOpenOrder } from '@/screens/openOrder';
import { NotThere } from '@/widgets';

import type { OlderKind } from '../kinds';

import { DocumentForm } from './DocumentForm';
import type { Saved } from './SavedDocument';
import { termsOf } from './terms';
import { useOpening } from './useOpening';

interface Props {
  kind: OlderKind;
  /** The number of the document to change; missing for a new one. */
  count: number | undefined;
  onSaved: (saved: Saved) => void;
  onClose: () => void;
}

/** Shows the form as soon as all is there that a document needs. */
export function OpeningForm({ kind, count, onSaved, onClose }: Props) {
  const { order } = useOpenOrder();
  const { data, change, ...load } = useOpening(kind, count);
  const records = order && data && { ...data.records, order };
  const terms = records && termsOf(kind, records, count);
  const isGone = terms !== undefined && count !== undefined && !terms.edited;
  if (!terms || isGone) {
    return (
      <NotThere
        state={isGone ? 'failed' : load.state}
        reload={load.reload}
        failed={`The ${kind} could not be opened.`}
      />
    );
  }
  return (
    <DocumentForm
      terms={terms}
      records={records}
      kept={data?.kept}
      onListed={(listed) => change((now) => ({ ...now, records: { ...now.records, listed } }))}
      onSaved={onSaved}
      onClose={onClose}
    />
  );
}
