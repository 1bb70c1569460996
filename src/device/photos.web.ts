/*
 * Takes, picks and crops photos in a browser: files come from `chooseFiles`, and crops are made by
 * `cropToMiddle` without asking for a frame. When no files are chosen, the result is undefined.
 */
import { chooseFiles, cropToMiddle, readBase64 } from './browserFiles';
import type { Crop, PickedFile } from './pickedFile';

interface Shot {
  crop?: Crop | false;
  frontCamera?: boolean;
}

export async function takePhoto({ crop, frontCamera }: Shot = {}): Promise<PickedFile | undefined> {
  const capture = frontCamera ? 'user' : 'environment';
  const [photo] = (await chooseFiles({ accept: 'image/*', capture })) ?? [];
  return photo && crop ? cropToMiddle(photo, crop) : photo;
}

export async function pickPhoto(crop?: Crop): Promise<PickedFile | undefined> {
  const [photo] = (await chooseFiles({ accept: 'image/*' })) ?? [];
  // Unlike a shot, a picked photo goes through `cropToMiddle` even without a crop.
  return photo && cropToMiddle(photo, crop);
}

/**
 * The limit applies after the choice: of five files chosen with a limit of 2, the first two are
 * kept.
 */
export const pickPhotos = async (limit: number, videos = true): Promise<PickedFile[] | undefined> =>
  (await chooseFiles({ accept: videos ? 'image/*,video/*' : 'image/*', multiple: true }))?.slice(0, limit);

export const cropPhoto = (uri: string, crop: Crop): Promise<PickedFile | undefined> =>
  cropToMiddle({ name: uri.slice(uri.lastIndexOf('/') + 1), type: '', size: 0, uri }, crop);

export { readBase64 };
