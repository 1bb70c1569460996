import { Directory, File, Paths } from 'expo-file-system';

import { startedAt } from './startedAt';

const PICKER = 'react-native-image-crop-picker';
/** So far sellers may set back the clock while the app runs: what they pick then isn't old. */
const DAY = 24 * 60 * 60 * 1000;

/** Where the picker, the cropper, whatever makes JPEGs of photos, and uploads that ended with the app leave copies. */
function foldersOf(copy: string) {
  // An iPhone's folder for such things, and Android's second one for an app, are known by what lies in them.
  const [own] = /^.*\/(tmp|Android\/data\/[^/]+)\//.exec(copy) ?? [];
  return [
    ...[PICKER, 'ImageManipulator', 'uploads'].map((name) => new Directory(Paths.cache, name)),
    ...(own ? [PICKER, 'cache/temp', 'files/Pictures'].map((name) => new Directory(own, name)) : []),
  ];
}

/**
 * Deletes what was picked in earlier runs of the app: nobody else ever does. What this run has picked may still be
 * shown or sent. Nothing may name such a file for the next run. `copy` is any file that the picker has just made.
 */
export function dropOldCopies(copy: string) {
  try {
    for (const folder of foldersOf(copy))
      for (const file of folder.exists ? folder.list() : [])
        if (file instanceof File && (file.lastModified ?? startedAt) < startedAt - DAY) file.delete();
  } catch {
    // They go after the next pick: this one matters more.
  }
}
