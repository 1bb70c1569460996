import { Keyboard } from 'react-native';

import { useForm, useSend } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';

import { handleOf, refusedSigns } from '../rules';
import { track } from '../track';
import type { Page } from '../usePage';

/** The handle of the page, and what gives it the one that was typed. */
export function useHandle(page: Page) {
  const { slug: before } = page;
  // What was typed for a first one mustn't stand in the place of one that is there after all.
  const what = before ? 'link page handle' : 'first link page handle';
  const form = useForm(() => ({ handle: before }), what);
  const [send, busy] = useSend(what);

  function save() {
    const typed = form.answers.handle;
    const handle = handleOf(typed);
    if (!handle) return ShowMessage.message('Please enter a username!');
    const refused = refusedSigns(handle);
    for (const sign of refused) ShowMessage.message(`The "${sign}" character is not allowed in the input.`);
    if (refused.length) return undefined;
    Keyboard.dismiss();
    form.set({ handle });
    return void send(async (once) => {
      const isRenamed = await page.rename(once, handle);
      // After a refusal there is nothing to put back, and the old one, sent again, might pass for taken.
      if (isRenamed === undefined) form.markInDoubt({ handle });
      if (!isRenamed) return;
      form.markSaved({ handle });
      if (before) track.rename(typed, before);
      else track.claim(typed);
      ShowMessage.message(`Your personal link is ${before ? 'updated' : 'created'} successfully!`);
    });
  }
  return { form, save, busy };
}
