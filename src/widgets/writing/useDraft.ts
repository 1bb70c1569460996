import { useEffect, useMemo, useSyncExternalStore } from 'react';

import type { Id } from '@/core/api';
import { draftOf, loadDrafts } from '@/domain/drafts';

/**
 * What is typed into a message box: `const [text, setText] = useDraft(orderId)`, or `'job 12'` for an answer to
 * a job. It is kept as it is typed.
 */
export function useDraft(orderId: Id) {
  const draft = useMemo(() => draftOf(orderId), [orderId]);
  const text = useSyncExternalStore(draft.subscribe, draft.read);

  useEffect(() => {
    void loadDrafts();
    return () => void draft.keep();
  }, [draft]);

  return [text, draft.write] as const;
}

/** The files that go out with it, as `AttachmentAction` takes them. Draw the message box, too. */
export function useDraftFiles(orderId: Id) {
  const draft = useMemo(() => draftOf(orderId), [orderId]);
  return {
    getImageList: useSyncExternalStore(draft.subscribe, draft.files),
    imageChangeHandler: draft.hold,
    keeping: { name: `message ${orderId}`, add: draft.add },
  };
}
