import { File } from 'expo-file-system';
import { readAsStringAsync } from 'expo-file-system/legacy';
import { openCamera, openCropper, openPicker, type ImageOrVideo } from 'react-native-image-crop-picker';

import type { Crop, PickedFile } from './pickedFile';
import { dropOldCopies } from './pickerCopies';
import { platform } from './platform';
import { redrawAsJpeg } from './redraw';

const lastPart = (path: string) => path.slice(path.lastIndexOf('/') + 1);
const asUri = (path: string) => (path.includes('://') ? path : `file://${path}`);

/** What the seller has chosen; nothing when they turn back. */
async function chosen<Choice extends ImageOrVideo | ImageOrVideo[]>(choice: Promise<Choice>) {
  try {
    const photos = await choice;
    const [first] = [photos].flat();
    if (first) dropOldCopies(asUri(first.path));
    return photos;
  } catch (error) {
    if ((error as { code?: string }).code === 'E_PICKER_CANCELLED') return undefined;
    throw error;
  }
}

const asJpegFile = ({ path, size }: Pick<ImageOrVideo, 'path' | 'size'>): PickedFile => ({
  name: lastPart(path),
  type: 'jpg',
  size,
  uri: asUri(path),
});

const photoOnly = { mediaType: 'photo' } as const;

/**
 * An iPhone writes every photo anew. At 1 it would take four times the room, more than the server accepts, and look
 * the same. Android leaves photos as they are at 1.
 */
const fine = () => ({ compressImageQuality: platform === 'ios' ? 0.9 : 1 });

function cropperFor({ width, height, frame }: Crop) {
  if (frame !== 'free') return { width, height, cropperCircleOverlay: frame === 'circle' };
  return {
    freeStyleCropEnabled: true,
    // iOS scales to this frame, which is tiny unless told otherwise. Android would stretch the picture to it.
    ...(platform === 'ios'
      ? { width, height }
      : { compressImageMaxWidth: width, compressImageMaxHeight: height }),
  };
}

/** A picture of the device or of the server, cropped by the seller; nothing when they turn back. */
export async function cropPhoto(uri: string, crop: Crop): Promise<PickedFile | undefined> {
  const options = { ...photoOnly, ...fine(), ...cropperFor(crop), cropperChooseText: 'Done', path: uri };
  const photo = await chosen(openCropper(options));
  return photo && asJpegFile(photo);
}

interface Shot {
  /** As the seller likes, unless told otherwise; false leaves it as it was taken. */
  crop?: Crop | false;
  frontCamera?: boolean;
}

/** A shot, which the seller has cropped; nothing when they turn back. */
export async function takePhoto({ crop, frontCamera = false }: Shot = {}): Promise<PickedFile | undefined> {
  const shot = await chosen(openCamera({ ...photoOnly, ...fine(), useFrontCamera: frontCamera }));
  if (!shot) return undefined;
  if (crop === false) return asJpegFile(shot);
  const original = new File(asUri(shot.path));
  // On its side the picture may be as wide as it is high now.
  const longest = Math.max(shot.width, shot.height);
  const whole = platform === 'ios' ? shot : { width: longest, height: longest };
  try {
    // The camera could do this by itself, but on iOS it never tells when the seller turns back from it.
    return await cropPhoto(shot.path, crop ?? { width: whole.width, height: whole.height, frame: 'free' });
  } finally {
    // Android would keep it as long as the app is installed.
    if (original.exists) original.delete();
  }
}

/** One photo of the library, as a JPEG; nothing when the seller turns back. Whole ones are made smaller. */
export async function pickPhoto(crop?: Crop): Promise<PickedFile | undefined> {
  const cropped = crop && { ...fine(), cropping: true, ...cropperFor(crop) };
  const photo = await chosen(openPicker({ ...photoOnly, forceJpg: true, ...cropped }));
  if (!photo) return undefined;
  const file = asJpegFile(photo);
  // Without a crop Android gives some kinds as they are.
  return photo.mime === 'image/jpeg' ? file : redrawAsJpeg(file);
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
  // Android leaves PNGs and GIFs as they are, and so they keep their names.
  if (mime !== 'image/jpeg') return { name, type: mime, ...copy };
  return { name: name.replace(/\.\w+$/, '.jpg'), type: 'jpg', ...copy };
}

/** Photos of the photo library, and its videos too; nothing when the seller turns back. */
export async function pickPhotos(limit: number, videos = true): Promise<PickedFile[] | undefined> {
  const picker = openPicker({
    ...fine(),
    mediaType: videos ? 'any' : 'photo',
    multiple: true,
    maxFiles: limit,
    forceJpg: true,
    compressVideoPreset: 'Passthrough',
  });
  const picked = await chosen(picker);
  return picked && Promise.all(picked.map(asPicked));
}

export const readBase64 = (uri: string): Promise<string> => readAsStringAsync(uri, { encoding: 'base64' });
