import { useEffect, useEffectEvent, useRef } from 'react';

import { useForm } from '@/core/hooks';
import type { LinkvaleLink, ServerText } from '@/core/records';

import type { Page } from '../usePage';

export const sites = ['facebook', 'instagram', 'twitter', 'youtube', 'tiktok', 'threads'] as const;
const names = ['profile_name', 'bio', ...sites] as const;

type Name = (typeof names)[number];
type Texts = Record<Name, ServerText>;

const textsOf = (account: LinkvaleLink | undefined) =>
  Object.fromEntries(names.map((name) => [name, account?.[name] ?? null])) as Texts;

/** The texts about the seller. Each is saved on its own, when the seller leaves its field. */
export function useAccount(page: Page, onLeave: (name: Name, typed: string) => void) {
  const { account } = page;
  const form = useForm(() => textsOf(account));
  /** What is on its way, or has arrived. */
  const sent = useRef<Partial<Texts>>({});

  async function save(name: Name) {
    const typed = form.answers[name];
    // Nothing was there, and nothing is there now.
    if (!account || typed === null) return;
    sent.current[name] = typed;
    if (await page.update(account.id, { [name]: typed })) form.markSaved({ [name]: typed });
    else delete sent.current[name];
  }

  // Whoever leaves the screen in the middle of a word leaves no field first.
  const saveRest = useEffectEvent(() => {
    const unsaved = Object.entries(form.changes()) as [Name, ServerText][];
    for (const [name, typed] of unsaved) if (sent.current[name] !== typed) void save(name);
  });
  useEffect(() => () => saveRest(), []);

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
