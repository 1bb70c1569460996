import type { UploadedFile } from '@/core/records';
import type { PickedFile } from '@/device/pickedFile';

import { uploadsOf } from './uploads';

jest.mock('./upload', () => ({
  uploadAttachment: async ({ uri }: { uri: string }) => ({ urls: [{ link: uri, name: uri }] }),
}));

test('two files that arrive at once are both held, though nothing was drawn in between', async () => {
  let files: UploadedFile[] = [];
  const uploads = uploadsOf({
    source: 'send_message',
    pathname: '/orders-inquiries',
    getImageList: files,
    imageChangeHandler: (next) => void (files = next),
  });
  uploads.enter();
  const file = (uri: string): PickedFile => ({ uri, name: uri, type: 'txt', size: 1 });
  uploads.uploadAttachmentsInParallel([file('one.txt'), file('two.txt')], 'documents');
  await new Promise((done) => setTimeout(done));
  expect(files.map(({ link }) => link).sort()).toEqual(['one.txt', 'two.txt']);
});
