import { ShowMessage } from '@/core/notices';
import { inSession } from '@/core/session/inSession';
import { tokenToSend } from '@/core/session/session';
import { sendFile, type FileRequest } from '@/device/sendFile';

import { CheckStatusCode, parsed, sellerApi, wasAnswered } from './api';
import type { Response, ServerReply } from './operation';

export interface Upload extends Omit<FileRequest, 'url' | 'headers'> {
  path: string;
  contentType: string;
  /** A refusal says nothing about the sign-in. */
  keepsSession?: boolean;
}

/** A line on which nothing moves for so many seconds is dead, though some phones would wait for hours. */
const PATIENCE = 60;

async function send({ path, contentType, keepsSession, signal, onProgress, ...body }: Upload) {
  const line = new AbortController();
  const stop = () => line.abort();
  signal.addEventListener('abort', stop);
  if (signal.aborted) stop();
  let silence = 0;
  let watch: ReturnType<typeof setInterval> | undefined;
  try {
    const token = await inSession(tokenToSend());
    const { status, text } = await sendFile({
      ...body,
      url: sellerApi + path,
      headers: { 'Content-Type': contentType, ...(token ? { Authorization: `Bearer ${token}` } : {}) },
      signal: line.signal,
      onProgress(sent, total) {
        silence = 0;
        // Second by second: none passes while the phone has put the app to sleep.
        watch ??= setInterval(() => ++silence > PATIENCE && stop(), 1000);
        onProgress(sent, total);
      },
    });
    wasAnswered();
    // Any other refusal may be about the file. At the end of a session nobody gets this one: they would forget what the
    // seller has to send again.
    if (status === 401 && !keepsSession) await CheckStatusCode.checkCode(status, token);
    return { status, data: parsed(text) };
  } catch (error) {
    ShowMessage.consoleError(error);
    return undefined;
  } finally {
    clearInterval(watch);
    signal.removeEventListener('abort', stop);
  }
}

/** Stores one file on the server. It never throws: it gives the reply, or nothing when none came. */
export const upload = <Result = unknown>(file: Upload): Promise<Response<ServerReply<Result>> | undefined> =>
  inSession(send(file));
