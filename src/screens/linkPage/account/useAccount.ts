import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useForm } from '@/core/hooks';
import type { LinkvaleLink, ServerText } from '@/core/records';
import { onAppState } from '@/device/appState';
import { draftOf } from '@/domain/drafts';

import type { Page } from '../usePage';

export const about = ['profile_name', 'bio'] as const;
export const sites = ['facebook', 'instagram', 'twitter', 'youtube', 'tiktok', 'threads'] as const;
const all = [...about, ...sites];

type Name = (typeof all)[number];
type Texts = Record<Name, ServerText>;

const textsOf = (account: LinkvaleLink | undefined) =>
  Object.fromEntries(all.map((name) => [name, account?.[name] ?? null])) as Texts;

/** Those of the texts about the seller that are named. Each is saved on its own, when the seller leaves its field. */
export function useAccount(page: Page, names: readonly Name[], onLeave: (name: Name, typed: string) => void) {
  const { account } = page;
  const form = useForm(() => textsOf(account));
  /** What couldn't be saved before the seller left the screen. */
  const [leftOver] = useState(() => new Map(names.map((name) => [name, draftOf(`link page ${name}`)])));
  /** What is on its way, or has arrived. */
  const sent = useRef<Partial<Texts>>({});

  async function save(name: Name) {
    const typed = form.answers[name];
    // Nothing was there, and nothing is there now.
    if (!account || typed === null) return;
    sent.current[name] = typed;
    const isSaved = await page.update(account.id, { [name]: typed });
    leftOver.get(name)?.write(isSaved ? '' : String(typed));
    if (isSaved) form.markSaved({ [name]: typed });
    else delete sent.current[name];
  }

  const takeUp = useEffectEvent(() => {
    for (const [name, draft] of leftOver) {
      if (draft.read()) form.set({ [name]: draft.read() });
      draft.write('');
    }
  });
  // Whoever leaves the screen, or the app, in the middle of a word leaves no field first.
  const saveRest = useEffectEvent(() => {
    const unsaved = Object.entries(form.changes()) as [Name, ServerText][];
    for (const [name, typed] of unsaved) if (sent.current[name] !== typed) void save(name);
  });
  useEffect(() => {
    takeUp();
    const forget = onAppState((state) => {
      if (state === 'background') saveRest();
    });
    return () => {
      forget();
      saveRest();
    };
  }, []);

  return {
    typed: form.answers,
    saved: form.saved,
    field: (name: Name) => ({
      ...form.text(name),
      onBlur() {
        void save(name);
        onLeave(name, form.answers[name] ?? '');
      },
    }),
  };
}
