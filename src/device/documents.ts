import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import type { PickedFile } from './pickedFile';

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

async function redraw(photo: PickedFile): Promise<PickedFile> {
  try {
    const source = ImageManipulator.manipulate(photo.uri);
    const image = await source.renderAsync();
    const { uri } = await image.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
    [image, source].forEach((each) => each.release());
    return { ...photo, name: photo.name.replace(/\.\w+$/, '.jpg'), type: 'jpg', uri };
  } catch {
    // Older phones can't read these photos. The client's may.
    return photo;
  }
}

let last: Promise<unknown> = Promise.resolve();

/** Makes a JPEG of a HEIC photo, which few clients can open. One at a time: each fills a good part of the memory. */
export function asJpeg(file: PickedFile): Promise<PickedFile> {
  if (!/\.heic$/i.test(file.name)) return Promise.resolve(file);
  const turn = last.then(() => redraw(file));
  last = turn;
  return turn;
}
