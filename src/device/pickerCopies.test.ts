/*
 * Runs `dropOldCopies` on a disk that is only a map from uri to the time of the last change, which
 * the fake File and Directory read. Each case names the new copy and the old files that must go;
 * the rest must stay.
 */
import { dropOldCopies } from './pickerCopies';
import { startedAt } from './startedAt';

const mockDisk = new Map<string, number>();
jest.mock('expo-file-system', () => {
  class File {
    uri: string;
    constructor(uri: string) {
      this.uri = uri;
    }
    get lastModified() {
      return mockDisk.get(this.uri);
    }
    delete = () => mockDisk.delete(this.uri);
  }
  class Directory {
    uri: string;
    constructor(...parts: string[]) {
      // The slash at the end keeps a folder from matching another whose name merely begins the
      // same, as `temp` would match `temp2`.
      this.uri = `${parts.map((part) => part.replace(/\/$/, '')).join('/')}/`;
    }
    list = () =>
      [...mockDisk.keys()].filter((file) => file.startsWith(this.uri)).map((file) => new File(file));
    get exists() {
      return this.list().length > 0;
    }
  }
  return { File, Directory, Paths: { cache: 'file:///cache' } };
});

const HOUR = 3_600_000;
const phone = 'file:///storage/emulated/0';
const android = `${phone}/Android/data/com.quellary.seller`;

test.each([
  [
    'file:///app/tmp/react-native-image-crop-picker/new.jpg',
    ['file:///cache/ImageManipulator/old.jpg', 'file:///cache/uploads/1-1.body'],
  ],
  [
    `${android}/cache/temp/new.jpg`,
    [
      `${android}/files/Pictures/old.jpg`,
      `${android}/cache/temp/old.jpg`,
      'file:///cache/react-native-image-crop-picker/old.mp4',
    ],
  ],
  // Of a video Android tells where the seller has it.
  [`${phone}/DCIM/new.mp4`, ['file:///cache/react-native-image-crop-picker/old.jpg']],
])('beside %s only copies of earlier runs go, and nothing of the seller’s own', (copy, old) => {
  // The last one lies in the app's own folder, but not in one of those that are searched.
  const kept = [copy, `${phone}/DCIM/old.jpg`, `${phone}/Pictures/old.jpg`, `${android}/files/else/old.jpg`];
  // An hour more than the day allowed, so by age all of them could go and only their folders
  // decide.
  for (const file of [...kept, ...old]) mockDisk.set(file, startedAt - 25 * HOUR);
  // The seller has set back the clock.
  mockDisk.set(copy, startedAt - 2 * HOUR);
  dropOldCopies(copy);
  expect([...mockDisk.keys()].sort()).toEqual(kept.sort());
  mockDisk.clear();
});
