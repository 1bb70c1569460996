import { ShowMessage } from '@/core/notices';
import { messenger } from '@/device/messenger';

export function openIntercomArticle(id: number | string) {
  messenger.openArticle(String(id)).catch(ShowMessage.consoleError);
}

export function openIntercomCollection(ids: string[]) {
  messenger.openCollections(ids).catch(ShowMessage.consoleError);
}
