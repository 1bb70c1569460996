import { File } from 'expo-file-system';
import { readAsStringAsync } from 'expo-file-system/legacy';
import { openCamera, openCropper, openPicker, type ImageOrVideo } from 'react-native-image-crop-picker';

import type { PickedFile } from './pickedFile';
import { platform } from './platform';

const turnedBack = (error: { code?: string }) => {
  if (error.code === 'E_PICKER_CANCELLED') return undefined;
  throw error;
};

const lastPart = (path: string) => path.slice(path.lastIndexOf('/') + 1);
const asUri = (path: string) => (path.includes('://') ? path : `file://${path}`);

/** A shot that the seller has cropped; nothing when they turn back. */
export async function takePhoto(): Promise<PickedFile | undefined> {
  const shot = await openCamera({ mediaType: 'photo', compressImageQuality: 1 }).catch(turnedBack);
  if (!shot) return undefined;
  const original = new File(asUri(shot.path));
  try {
    // The camera could do this by itself, but on iOS it never tells when the seller turns back from it.
    const photo = await openCropper({
      mediaType: 'photo',
      path: shot.path,
      freeStyleCropEnabled: true,
      compressImageQuality: 1,
      // iOS scales to this frame, which is tiny unless told otherwise. Android would stretch the picture to it.
      ...(platform === 'ios' && { width: shot.width, height: shot.height }),
    }).catch(turnedBack);
    return photo && { name: lastPart(photo.path), type: 'jpg', size: photo.size, uri: asUri(photo.path) };
  } finally {
    // Android would keep it as long as the app is installed.
    if (original.exists) original.delete();
  }
}

const canBeRead = (uri: string) =>
  readAsStringAsync(uri, { encoding: 'base64', position: 0, length: 1 }).then(
    () => true,
    () => false,
  );

/** The picker makes a JPEG of every picture. Only HEIC ones need it; the others would lose by it. */
async function asPicked({ path, sourceURL, filename, mime, size }: ImageOrVideo): Promise<PickedFile> {
  const name = filename ?? lastPart(path);
  if (sourceURL && !/\.hei[cf]$/i.test(name) && (await canBeRead(sourceURL))) {
    const original = new File(sourceURL);
    return { name, type: original.type || mime, size: original.size || size, uri: sourceURL };
  }
  const copy = { size, uri: asUri(path) };
  if (mime.startsWith('video')) return { name, type: mime, ...copy };
  return { name: name.replace(/\.\w+$/, '.jpg'), type: 'jpg', ...copy };
}

/** Photos and videos of the photo library; nothing when the seller turns back. */
export async function pickPhotos(limit: number): Promise<PickedFile[] | undefined> {
  const picked = await openPicker({
    multiple: true,
    maxFiles: limit,
    forceJpg: true,
    compressImageQuality: 1,
    compressVideoPreset: 'Passthrough',
  }).catch(turnedBack);
  return picked && Promise.all(picked.map(asPicked));
}
