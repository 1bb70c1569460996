import { multipart, upload, type FormPart } from '@/core/api';
import { number, readAs, text, type Of } from '@/core/records';
import type { PickedFile } from '@/device/pickedFile';

const MB = 1024 * 1024;

/** As the reports name sizes. */
export const sizeText = (file: PickedFile | undefined) => `${((file?.size ?? 0) / MB).toFixed(2)} MB`;

export type StoredPicture = Of<typeof storedPicture>;
const storedPicture = {
  image_id: number,
  image_link: text,
  /** The name under which it was sent. */
  file_name: text,
};

export interface PictureUpload {
  path: 'add_portfolio_images' | 'update_portfolio_images';
  fields: readonly FormPart[];
  /** For the analytics events: "start", and then how it ended. */
  report: (status: 'start' | 'success' | 'failed', error: string) => void;
  /** In percent. */
  onProgress?: (percent: number) => void;
}

/**
 * Sends one picture to the portfolio and gives the reply, or nothing when none came. Nothing stops it on its
 * way: whoever leaves the screen still wants it stored.
 */
export async function uploadPicture({ path, fields, report, onProgress }: PictureUpload) {
  report('start', '');
  const reply = await upload<StoredPicture>({
    ...multipart(fields),
    path,
    onProgress: (sent, total) => onProgress?.(Math.min((sent / total) * 100, 100)),
    signal: new AbortController().signal,
  });
  if (reply) readAs({ result: storedPicture }, reply.data);
  if (reply?.data.success === true) report('success', '');
  else report('failed', reply?.data.message || 'Some error has occured, Please try again.');
  return reply;
}
