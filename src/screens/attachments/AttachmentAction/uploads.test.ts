import AsyncStorage from '@react-native-async-storage/async-storage';

import { ShowMessage } from '@/core/notices';
import type { UploadedFile } from '@/core/records';
import { showSignedOut } from '@/core/session';
import { actions } from '@/core/store';
import type { PickedFile } from '@/device/pickedFile';

import { uploadsOf } from './uploads';

let mockArrival = Promise.resolve();
jest.mock('./upload', () => ({
  async uploadAttachment({ uri }: { uri: string }) {
    if (uri === 'refused.txt') return { message: 'Too large' };
    await mockArrival;
    return { urls: [{ link: uri, name: uri }] };
  },
}));

const settled = () => new Promise((done) => setTimeout(done, 10));
const pick = (uri: string): PickedFile => ({ uri, name: uri, type: 'txt', size: 1 });
const namesOf = (files: UploadedFile[]) => files.map(({ link }) => link).sort();

function signIn() {
  showSignedOut();
  actions.doSeller([{ seller_id: 1 }]);
  actions.doLogIn(true);
}

/** Opens the host anew. */
function open() {
  const files = { shown: [] as UploadedFile[], left: [] as UploadedFile[], isWaiting: false };
  const uploads = uploadsOf({
    source: 'send_message',
    pathname: '/orders-inquiries',
    getImageList: files.shown,
    imageChangeHandler: (next) => void (files.shown = next),
    actionButtonDisableHandler: (isWaiting) => void (files.isWaiting = isWaiting),
    keeping: { name: 'message 12', add: (more) => void files.left.push(...more) },
  });
  uploads.enter();
  return { files, uploads };
}

const message = jest.spyOn(ShowMessage, 'message').mockImplementation();

beforeEach(async () => {
  message.mockClear();
  await AsyncStorage.clear();
  signIn();
});

test('two files that arrive at once are both held, though nothing was drawn in between', async () => {
  const { files, uploads } = open();
  uploads.uploadAttachmentsInParallel([pick('one.txt'), pick('two.txt')], 'documents');
  await settled();
  expect(namesOf(files.shown)).toEqual(['one.txt', 'two.txt']);
});

test('a file arrives though its host was left, but not once that is given up', async () => {
  const { files, uploads } = open();
  uploads.uploadAttachmentsInParallel([pick('one.txt')], 'documents');
  uploads.leave();
  await settled();
  expect([files.shown, namesOf(files.left)]).toEqual([[], ['one.txt']]);

  uploads.enter();
  uploads.uploadAttachmentsInParallel([pick('two.txt')], 'documents');
  uploads.stop();
  uploads.leave();
  uploads.enter();
  expect(files.isWaiting).toBe(false);
  await settled();
  expect([files.shown, namesOf(files.left)]).toEqual([[], ['one.txt']]);
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

test('what failed of a host that was given up is told no more', async () => {
  const { files, uploads } = open();
  await settled();
  mockArrival = new Promise(() => {});
  uploads.uploadAttachmentsInParallel([pick('refused.txt'), pick('slow.txt')], 'documents');
  await settled();
  uploads.stop();
  mockArrival = Promise.resolve();
  uploads.uploadAttachmentsInParallel([pick('one.txt')], 'documents');
  await settled();
  expect(namesOf(files.shown)).toEqual(['one.txt']);
  expect(message).not.toHaveBeenCalled();
});

test('a form that is also opened over itself, as from a tapped message, still takes files afterwards', async () => {
  const below = open();
  const above = open();
  above.uploads.uploadAttachmentsInParallel([pick('one.txt')], 'documents');
  await settled();
  above.uploads.leave();
  below.uploads.uploadAttachmentsInParallel([pick('two.txt')], 'documents');
  await settled();
  expect([above, below].map(({ files }) => namesOf(files.shown))).toEqual([['one.txt'], ['two.txt']]);
});

test('what the end of the app has cut off is named once, when its host opens again', async () => {
  mockArrival = new Promise(() => {});
  const { uploads } = open();
  await settled();
  uploads.uploadAttachmentsInParallel([pick('one.txt'), pick('two.txt')], 'documents');
  await settled();
  for (let start = 0; start < 2; start++) {
    signIn();
    open();
    await settled();
  }
  expect(message.mock.calls).toEqual([[expect.stringMatching(/^Not attached.*\(one.txt, two.txt\)$/)]]);
});
