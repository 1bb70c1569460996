import { File, Paths } from 'expo-file-system';
import { copyAsync, readAsStringAsync } from 'expo-file-system/legacy';

export interface FileRequest {
  url: string;
  headers: Record<string, string>;
  uri: string;
  /** The body is the file in base64 between these two texts. */
  before: string;
  after: string;
  /** In bytes of the whole body; first when it sets out. */
  onProgress: (sent: number, total: number) => void;
  signal: AbortSignal;
}

/** Base64 turns three bytes into four letters, so parts of this length can be joined. */
const PART = 3 * 2 ** 20;
const WHOLE = 4 * 2 ** 20;

let number = 0;

/**
 * Android's documents belong to other apps and can't be read in parts. A cloud may even have to fetch one, so
 * they are copied in the background.
 */
async function copyDocument(uri: string, copy: File) {
  await new File(uri).copy(copy);
  // What another app streams has no size beforehand, and nothing of it has been copied.
  if (!copy.size) await copyAsync({ from: uri, to: copy.uri });
}

/** Large files don't fit into a phone's memory as text, so the body is written to a file part by part. */
async function writeBody(body: File, uri: string, { before, after, signal }: FileRequest) {
  body.write(before);
  let position = 0;
  let part: string;
  do {
    if (signal.aborted) throw new Error('Stopped');
    part = await readAsStringAsync(uri, { encoding: 'base64', position, length: PART });
    body.write(part, { append: true });
    position += PART;
  } while (part.length === WHOLE);
  body.write(after, { append: true });
}

/** Posts a file and gives the text of the answer, whatever its status. It throws when none comes. */
export async function sendFile(request: FileRequest): Promise<string> {
  const { url, headers, uri, onProgress, signal } = request;
  const name = `upload-${Date.now()}-${++number}`;
  const copy = new File(Paths.cache, name);
  const body = new File(Paths.cache, `${name}.json`);
  try {
    const isDocument = uri.startsWith('content:');
    if (isDocument) await copyDocument(uri, copy);
    await writeBody(body, isDocument ? copy.uri : uri, request);
    onProgress(0, body.size);
    const answer = await body.upload(url, {
      headers,
      signal,
      onProgress: ({ bytesSent, totalBytes }) => onProgress(bytesSent, totalBytes),
    });
    return answer.body;
  } finally {
    for (const file of [copy, body]) if (file.exists) file.delete();
  }
}
