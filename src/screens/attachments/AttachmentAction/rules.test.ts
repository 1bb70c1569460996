import { checkPick, itemOf, MB, type Way } from './rules';

const limits = { singleFileSizeLimit: 70, totalFileSizeLimit: 100, totalNumberOfFilesAllowed: 10 };

/** "plan.pdf 50" is a file of 50 MB, "plan.pdf 50+1" one byte more. */
const file = (text: string) => {
  const [, name, megabytes, more = 0] = /^(\S+) (\d+)(?:\+(\d+))?$/.exec(text) ?? [];
  return { name, type: '', uri: name, size: Number(megabytes) * MB + Number(more) };
};
const many = (count: number) => Array.from({ length: count }, (_, index) => `f${index}.txt 1`);

test.each<[Way, string[], number, string[]]>([
  ['documents', ['A.MOV 70'], 1, []],
  [
    'documents',
    ['A.MOV 70+1', 'b.txt 1'],
    1,
    ['a.mov exceeds 70MB. Please reduce the file size and try again.'],
  ],
  ['photos', ['IMG.webp 70+1'], 0, ['IMG.webp exceeds 70MB. Please reduce the file size and try again.']],
  ['photos', ['IMG.webp 1'], 1, []],
  [
    'documents',
    ['notes.aac 1', 'archive 1', 'REPORT.PDF 1'],
    1,
    [
      `Sorry! We don't accept "aac" file format. Please try some other format`,
      `Sorry! We don't accept "archive" file format. Please try some other format`,
    ],
  ],
  [
    'documents',
    ['a.mov 50', 'b.mov 50'],
    0,
    ['The 2 files you uploaded exceed 100MB total. Please reduce the size and try again.'],
  ],
  ['documents', ['a.mov 50', 'b.mov 49+1048575'], 2, []],
  // What isn't taken doesn't count.
  [
    'documents',
    ['a.mov 60', 'b.zip 60'],
    1,
    [`Sorry! We don't accept "zip" file format. Please try some other format`],
  ],
  ['documents', many(10), 10, []],
  ['documents', many(11), 0, ['You can upload up to 10 files at a time. Please try again.']],
  ['photos', many(11), 11, []],
])('of %s %j go on: %s', (way, files, accepted, notices) => {
  const checked = checkPick(files.map(file), way, limits);
  expect(checked.accepted).toHaveLength(accepted);
  expect(checked.refusals.map(({ notice }) => notice)).toEqual(notices);
});

test.each<[Way, string, object]>([
  ['camera', 'Shot-1.JPG', { file_name: 'Shot-1.JPG', type: 'jpg' }],
  ['documents', 'Wall Plan.DWG', { file_name: 'wall plan.dwg', type: 'dwg', file_size: 5 }],
])('a file from the %s is sent as %s', (way, name, item) =>
  expect(itemOf({ name, type: '', uri: '', size: 5 }, way)).toEqual(item),
);
