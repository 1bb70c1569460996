import { readBase64 } from './browserFiles';
import type { FileAnswer, FileRequest } from './sendFile';

/** `fetch` doesn't tell how much it has sent. */
export async function sendFile(request: FileRequest): Promise<FileAnswer> {
  const { url, headers, uri, before, after, asBase64, onProgress, signal } = request;
  const file = uri && (asBase64 ? await readBase64(uri) : await (await fetch(uri)).blob());
  const body = new Blob([before, file ?? '', after]);
  if (signal.aborted) throw new Error('Stopped');
  onProgress(0, body.size);
  return new Promise((resolve, reject) => {
    const call = new XMLHttpRequest();
    call.open('POST', url);
    for (const name in headers) call.setRequestHeader(name, headers[name]);
    call.upload.onprogress = ({ loaded, total, lengthComputable }) =>
      lengthComputable && onProgress(loaded, total);
    call.onload = () => resolve({ status: call.status, text: call.responseText });
    call.onerror = () => reject(new Error(`No reply: ${url}`));
    call.onabort = () => reject(new Error('Stopped'));
    signal.addEventListener('abort', () => call.abort());
    call.send(body);
  });
}
