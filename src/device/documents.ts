import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';

import type { PickedFile } from './pickedFile';
import { redrawAsJpeg } from './redraw';

/** Any files of the device; nothing when the seller turns back. */
export async function pickDocuments(): Promise<PickedFile[] | undefined> {
  // Android would copy them all before it draws again, however large they are or far away in a cloud.
  const { assets } = await getDocumentAsync({ multiple: true, copyToCacheDirectory: false });
  return assets?.map(({ name, mimeType, size, uri }) => ({
    name,
    type: mimeType ?? '',
    size: size ?? new File(uri).size ?? 0,
    uri,
  }));
}

let last: Promise<unknown> = Promise.resolve();

/** Makes a JPEG of a HEIC photo, which few clients can open. One at a time: each fills a good part of the memory. */
export function asJpeg(file: PickedFile): Promise<PickedFile> {
  if (!/\.heic$/i.test(file.name)) return Promise.resolve(file);
  const turn = last.then(() => redrawAsJpeg(file));
  last = turn;
  return turn;
}
