import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import { copyText } from '@/device/clipboard';

/** Puts a text on the clipboard, and tells the seller so. True when it is there. */
export async function copyAndTell(text: string, told: string) {
  const isCopied = await copyText(text);
  ShowMessage.message(isCopied ? told : COMMON_FAILURE);
  return isCopied;
}
