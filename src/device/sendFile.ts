import { Directory, File, Paths } from 'expo-file-system';
import { copyAsync, readAsStringAsync } from 'expo-file-system/legacy';
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

export interface FileAnswer {
  status: number;
  text: string;
}

export interface FileRequest {
  url: string;
  headers: Record<string, string>;
  /** The body is this file between the two texts. Without a file it is only those. */
  uri?: string;
  before: string;
  after: string;
  /** Sends the file as text, for bodies that hold nothing else. */
  asBase64?: boolean;
  /** In bytes of the whole body; first when it sets out. */
  onProgress: (sent: number, total: number) => void;
  signal: AbortSignal;
}

/** Base64 turns three bytes into four letters, so parts of this length can be joined. */
const PART = 3 * 2 ** 20;
const WHOLE = 4 * 2 ** 20;

let number = 0;

function ignore() {}

/**
 * Gives what can be read in parts. Android's documents can't, since they belong to other apps, and iOS 16 doesn't find
 * a name with a blank or an accent, which addresses write with a "%". A cloud may even have to fetch a document, so
 * they are copied in the background.
 */
async function readable(uri: string, copy: File) {
  if (!/^content:|%/.test(uri)) return uri;
  await new File(uri).copy(copy);
  // What another app streams has no size beforehand, and nothing of it has been copied.
  if (!copy.size) await copyAsync({ from: uri, to: copy.uri });
  return copy.uri;
}

/** Large files don't fit into a phone's memory as text, so the body is written to a file part by part. */
async function writeFile(body: File, uri: string, { asBase64, signal }: FileRequest) {
  const encoding = asBase64 ? 'utf8' : 'base64';
  let position = 0;
  let part: string;
  do {
    if (signal.aborted) throw new Error('Stopped');
    part = await readAsStringAsync(uri, { encoding: 'base64', position, length: PART });
    body.write(part, { append: true, encoding });
    position += PART;
  } while (part.length === WHOLE);
}

/** Posts a file and gives the answer, whatever its status. It throws when none comes. */
export async function sendFile(request: FileRequest): Promise<FileAnswer> {
  const { url, headers, uri, before, after, onProgress, signal } = request;
  const name = `${Date.now()}-${++number}`;
  const folder = new Directory(Paths.cache, 'uploads');
  const copy = new File(folder, name);
  const body = new File(folder, `${name}.body`);
  // An iPhone that locks itself breaks the line. The screen is free again after the last file that holds it on.
  void activateKeepAwakeAsync(name).catch(ignore);
  try {
    folder.create({ idempotent: true });
    const source = uri && (await readable(uri, copy));
    body.write(before);
    if (source) await writeFile(body, source, request);
    body.write(after, { append: true });
    onProgress(0, body.size);
    const answer = await body.upload(url, {
      headers,
      signal,
      // An iPhone's other kind may send a file a second time by itself.
      sessionType: 'foreground',
      onProgress: ({ bytesSent, totalBytes }) => onProgress(bytesSent, totalBytes),
    });
    return { status: answer.status, text: answer.body };
  } finally {
    void deactivateKeepAwake(name).catch(ignore);
    for (const file of [copy, body]) if (file.exists) file.delete();
  }
}
