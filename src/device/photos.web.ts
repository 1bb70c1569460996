import { chooseFiles } from './browserFiles';
import type { PickedFile } from './pickedFile';

export const takePhoto = async (): Promise<PickedFile | undefined> =>
  (await chooseFiles({ accept: 'image/*', capture: 'environment' }))?.[0];

export const pickPhotos = async (limit: number): Promise<PickedFile[] | undefined> =>
  (await chooseFiles({ accept: 'image/*,video/*', multiple: true }))?.slice(0, limit);
