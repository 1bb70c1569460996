import { shownAmount } from '@/domain/money';

import type { DocumentForm } from '../editor/useDocumentForm';

/** What saving, or giving up what is written, would come to. */
export function savedText({ kind, saved, isDeleted }: Pick<DocumentForm, 'kind' | 'saved' | 'isDeleted'>) {
  if (isDeleted) return `Not saved yet. The saved ${kind} was deleted elsewhere.`;
  if (!saved) return undefined;
  const { currency, total, isNewer } = saved;
  return `Not saved yet. The saved ${kind} ${isNewer ? 'is newer and ' : ''}comes to ${currency} ${shownAmount(total)}.`;
}
