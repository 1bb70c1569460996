import { sellerApi, type ServerReply } from '@/core/api';
import { ShowMessage } from '@/core/notices';
import type { UploadItem } from '@/core/records';
import { readToken } from '@/core/session';
import { sendFile, type FileRequest } from '@/device/sendFile';

interface Upload extends Pick<FileRequest, 'uri' | 'onProgress' | 'signal'> {
  item: Omit<UploadItem, 'image_url'>;
}

/** A line on which nothing moves for so many seconds is dead, though some phones would wait for hours. */
const PATIENCE = 60;

/**
 * Stores one file on the server. It never throws: it gives the reply, or nothing when none came. Unlike
 * other requests it says nothing about the sign-in.
 */
export async function uploadAttachment({ item, uri, onProgress, signal }: Upload) {
  const line = new AbortController();
  const stop = () => line.abort();
  signal.addEventListener('abort', stop);
  if (signal.aborted) stop();
  let silence = 0;
  let watch: ReturnType<typeof setInterval> | undefined;
  try {
    const token = await readToken();
    const reply = await sendFile({
      uri,
      url: `${sellerApi}s3_img_quill`,
      headers: {
        'Content-Type': 'application/json',
        ...(token ? { Authorization: `Bearer ${token}` } : {}),
      },
      before: '{"image_list":[{"image_url":"',
      after: `",${JSON.stringify(item).slice(1)}]}`,
      signal: line.signal,
      onProgress(sent, total) {
        silence = 0;
        // Second by second: none passes while the phone has put the app to sleep.
        watch ??= setInterval(() => ++silence > PATIENCE && stop(), 1000);
        onProgress(sent, total);
      },
    });
    return JSON.parse(reply) as ServerReply;
  } catch (error) {
    ShowMessage.consoleError(error);
    return undefined;
  } finally {
    clearInterval(watch);
    signal.removeEventListener('abort', stop);
  }
}
