import { sellerApi, type ServerReply } from '@/core/api';
import { ShowMessage } from '@/core/notices';
import type { UploadItem } from '@/core/records';
import { readToken } from '@/core/session';
import { sendFile, type FileRequest } from '@/device/sendFile';

interface Upload extends Pick<FileRequest, 'uri' | 'onProgress' | 'signal'> {
  item: Omit<UploadItem, 'image_url'>;
}

/**
 * Stores one file on the server. It never throws: it gives the reply, or nothing when none came. Unlike
 * other requests it says nothing about the sign-in.
 */
export async function uploadAttachment({ item, ...file }: Upload): Promise<ServerReply | undefined> {
  try {
    const token = await readToken();
    const reply = await sendFile({
      ...file,
      url: `${sellerApi}s3_img_quill`,
      headers: {
        'Content-Type': 'application/json',
        ...(token ? { Authorization: `Bearer ${token}` } : {}),
      },
      before: '{"image_list":[{"image_url":"',
      after: `",${JSON.stringify(item).slice(1)}]}`,
    });
    return JSON.parse(reply);
  } catch (error) {
    ShowMessage.consoleError(error);
    return undefined;
  }
}
