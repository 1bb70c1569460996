import { useEffect, useState } from 'react';

import type { Id } from '@/core/api';

import { readDismissed, withDismissed, type Dismissed } from './dismissed';
import { noTips, tipsFor, type KeywordType } from './rules';

interface Typing {
  orderId: Id;
  text: string;
  /** See `tipsApply`. */
  applies: boolean;
}

/** Follows what is typed in an order and says which tip to show. */
export function useKeywordTips({ orderId, text, applies }: Typing) {
  const [dismissed, setDismissed] = useState<Dismissed>();
  const [tips, setTips] = useState(noTips);
  const [seen, setSeen] = useState('');

  useEffect(() => {
    void readDismissed().then(setDismissed);
  }, []);

  if (dismissed && text !== seen) {
    setSeen(text);
    if (applies)
      setTips(
        tipsFor(text, tips, (kind) => dismissed[kind]?.some((id) => String(id) === String(orderId)) ?? false),
      );
  }

  function dismiss(kind: KeywordType) {
    setTips({ ...tips, showing: undefined });
    if (dismissed) setDismissed(withDismissed(dismissed, kind, orderId));
  }

  return {
    showing: tips.showing,
    closeTextMessageForKeyword: dismiss,
    /** A message has gone out: the tip has been read. */
    messageSent() {
      if (tips.showing) dismiss(tips.showing);
      setTips(noTips);
    },
  };
}
