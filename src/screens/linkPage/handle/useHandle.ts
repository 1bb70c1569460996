import { Keyboard } from 'react-native';

import { useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';

import { handleOf, refusedSigns } from '../rules';
import { track } from '../track';
import type { Page } from '../usePage';

/** Gives the page the handle that was typed; `then` follows once the server has taken it. */
export function useHandle(page: Page, then?: () => void) {
  const [send, busy] = useSend('link page handle');
  const { slug: before } = page;

  function save(typed: string) {
    const handle = handleOf(typed);
    if (!handle) return ShowMessage.message('Please enter a username!');
    const refused = refusedSigns(handle);
    for (const sign of refused) ShowMessage.message(`The "${sign}" character is not allowed in the input.`);
    if (refused.length) return undefined;
    Keyboard.dismiss();
    return void send(async (once) => {
      if (!(await page.rename(once, handle))) return;
      if (before) track.rename(typed, before);
      else track.claim(typed);
      ShowMessage.message(`Your personal link is ${before ? 'updated' : 'created'} successfully!`);
      then?.();
    });
  }
  return [save, busy] as const;
}
