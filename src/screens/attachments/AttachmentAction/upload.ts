import { upload } from '@/core/api';
import type { UploadItem } from '@/core/records';
import type { FileRequest } from '@/device/sendFile';

interface Attachment extends Pick<FileRequest, 'uri' | 'onProgress' | 'signal'> {
  item: Omit<UploadItem, 'image_url'>;
}

/** Stores one file on the server: gives the reply, or nothing when none came. */
export async function uploadAttachment({ item, ...file }: Attachment) {
  const reply = await upload({
    ...file,
    path: 's3_img_quill',
    contentType: 'application/json',
    before: '{"image_list":[{"image_url":"',
    after: `",${JSON.stringify(item).slice(1)}]}`,
    asBase64: true,
    keepsSession: true,
  });
  return reply?.data;
}
