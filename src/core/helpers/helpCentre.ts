import { COMMON_FAILURE } from '@/core/api';
import { ShowMessage } from '@/core/notices';
import { messenger } from '@/device/messenger';

function sayIfItFails(opening: Promise<void>) {
  opening.catch((error) => {
    ShowMessage.consoleError(error);
    ShowMessage.message(COMMON_FAILURE);
  });
}

/** The seller's conversations with the support team. */
export const openSupport = () => sayIfItFails(messenger.open());

export const openIntercomArticle = (id: number | string) => sayIfItFails(messenger.openArticle(String(id)));

export const openIntercomCollection = (ids: string[]) => sayIfItFails(messenger.openCollections(ids));
