import { useSyncExternalStore } from 'react';

import { createListeners } from '@/core/listeners';
import { perSession } from '@/core/session';

import { allBut, only, unlike } from './answers';

interface InDoubt<Answers> {
  /** One save after the other: each may still arrive. */
  saves: Partial<Answers>[];
  /** What stood there when it was first sent. */
  before: Partial<Answers>;
}

const { subscribe, tell } = createListeners();
const held = perSession(() => new Map<string, InDoubt<object>>());
const none: InDoubt<object> = { saves: [], before: {} };

/** What a form has sent, and nobody knows whether it has arrived, until something is saved in its place. */
export function useInDoubt<Answers extends object>(form: string) {
  const now = () => (held().get(form) ?? none) as InDoubt<Answers>;
  const inDoubt = useSyncExternalStore(subscribe, now);

  function change(next: InDoubt<Answers>) {
    held().set(form, next);
    tell();
  }
  return {
    ...inDoubt,
    /** As long as one of the saves says anything else than the record, the server may come to hold that. */
    names: (record: Answers) => inDoubt.saves.flatMap((sent) => unlike(sent, record)),
    add(sent: Partial<Answers>, record: Answers) {
      const { saves, before } = now();
      change({ saves: [...saves, sent], before: { ...only(record, Object.keys(sent)), ...before } });
    },
    remove(saved: Partial<Answers>) {
      const { saves, before } = now();
      const names = Object.keys(saved);
      if (saves.length)
        change({ saves: saves.map((sent) => allBut(sent, names)), before: allBut(before, names) });
    },
  };
}
