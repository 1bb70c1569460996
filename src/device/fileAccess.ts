import { Permission, type PermissionKind } from '@/device/permissions';

import { apiLevel } from './platform';

/** Newer Androids know no permission for storage as a whole. */
const storage = (older: PermissionKind, media: PermissionKind[]) => (apiLevel >= 33 ? media : [older]);

async function ask(kinds: PermissionKind[]) {
  await Permission.requestMultiple(kinds);
  const answers = await Promise.all(kinds.map((kind) => Permission.checkPermission(kind)));
  return answers.every(Boolean);
}

/** Whether the seller lets the app take photos and keep them. */
export const mayTakePhotos = () => ask(['camera', ...storage('writeStorage', ['mediaImages'])]);

export const mayReadPhotos = () => ask(storage('readStorage', ['mediaImages']));

export const mayReadFiles = () => ask(storage('readStorage', ['mediaImages', 'mediaVideo', 'mediaAudio']));
