import type { DocumentName } from '@/core/records';

import type { Kind } from './rules/price';

export const saveFirst = (kind: Kind, which = `This ${kind}`) =>
  `${which} has changes that aren’t saved yet. Please save or discard them first.`;

/** For whatever tells the client the sum of documents, as the server has them. */
export interface SavedFirst {
  /** Does it, unless one of them has changes that aren't saved. That one is edited instead, where the seller still waits for it. */
  savedFirst: (documents: DocumentName[], act: () => unknown) => void;
  isChecking: boolean;
}
