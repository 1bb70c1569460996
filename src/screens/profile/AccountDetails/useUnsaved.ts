import { useRef } from 'react';

import type { Form } from '@/core/hooks';

/**
 * What a save sends: what was changed since the last one that went well. What an earlier try has sent goes along,
 * even when it was changed back since: that try may have arrived without an answer.
 */
export function useUnsaved<Answers extends object>(form: Form<Answers>) {
  const tried = useRef(new Set<keyof Answers>());
  return {
    take() {
      for (const name of Object.keys(form.changes())) tried.current.add(name as keyof Answers);
      const sent = [...tried.current].map((name) => [name, form.answers[name]]);
      return Object.fromEntries(sent) as Partial<Answers>;
    },
    settle(sent: Partial<Answers>) {
      tried.current.clear();
      form.markSaved(sent);
    },
  };
}
