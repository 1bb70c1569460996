import type { UploadedFile, UploadItem } from '@/core/records';
import type { ListState } from '@/core/store';
import type { PickedFile } from '@/device/pickedFile';

import { extensionOf } from '../files';

/** Sizes are given and limited in these. */
export const MB = 1_048_576;

/** As many as one message takes. */
export const MOST_FILES = 10;

const ACCEPTED = new Set(
  (
    'png heic bmp gif jpeg jpg tex svg xls xlsx doc docx odt ogg txt pdf pptx ppt pps rtf avi mov mpg mpeg mp4 ' +
    'wmv flv f4v mp3 wma wav acc m4a flac csv ics tiff tif psd eps ai indd raw cr2 crw nef pef jpe jif jfif ' +
    'jfi arw nrw k25 dib heif ind indt jp2 j2k jpf jpx jpm mj2 svgz hevc 3gp mkv pages numbers key avif dwg ' +
    '3dm dxf stp stl rvt'
  ).split(' '),
);

const inMb = (bytes: number) => `${(bytes / MB).toFixed(2)}MB`;

export type Way = 'camera' | 'photos' | 'documents';

/** Why files weren't taken: for the seller, and for the reports. */
interface Refusal {
  notice: string;
  event: [action: string, reason: string, size: string];
}

type Limits = Pick<ListState, 'singleFileSizeLimit' | 'totalFileSizeLimit' | 'totalNumberOfFilesAllowed'>;

function refusalOf({ name, size }: PickedFile, way: Way, limit: number): Refusal | undefined {
  const megabytes = inMb(size);
  if (size > limit * MB) {
    const shown = way === 'documents' ? name.toLowerCase() : name;
    return {
      notice: `${shown} exceeds ${limit}MB. Please reduce the file size and try again.`,
      event: ['Select attachments', `Selected a file with size "${megabytes}."`, megabytes],
    };
  }
  const extension = extensionOf(name);
  if (way === 'photos' || ACCEPTED.has(extension)) return undefined;
  return {
    notice: `Sorry! We don't accept "${extension}" file format. Please try some other format`,
    event: ['Select attachments', `Selected unsupported file format "${extension}."`, megabytes],
  };
}

const none = (notice: string, reason: string, size = '') => ({
  accepted: [],
  refusals: [{ notice, event: ['Upload Attachments', reason, size] } as Refusal],
});

/** What of one pick may be uploaded. Files that are held already or still on their way don't count. */
export function checkPick(picked: PickedFile[], way: Way, limits: Limits) {
  if (way === 'documents' && picked.length > limits.totalNumberOfFilesAllowed) {
    return none('You can upload up to 10 files at a time. Please try again.', 'More than 10 files selected');
  }
  const accepted: PickedFile[] = [];
  const refusals: Refusal[] = [];
  for (const file of picked) {
    const refusal = refusalOf(file, way, limits.singleFileSizeLimit);
    if (refusal) refusals.push(refusal);
    else accepted.push(file);
  }
  const total = accepted.reduce((sum, { size }) => sum + size, 0);
  if (total < limits.totalFileSizeLimit * MB) return { accepted, refusals };
  const tooMuch = none(
    `The ${accepted.length} files you uploaded exceed 100MB total. Please reduce the size and try again.`,
    `Total file size ${inMb(total)}`,
    inMb(total),
  );
  return { accepted: [], refusals: [...refusals, ...tooMuch.refusals] };
}

/** What the server is told of a file. */
export function itemOf({ name, type, size }: PickedFile, way: Way): Omit<UploadItem, 'image_url'> {
  const extension = extensionOf(name);
  if (way === 'camera') return { file_name: name, type: extension };
  return { file_name: name.toLowerCase(), type: type || extension, file_size: size };
}

/** PDFs may carry contact details, which only clients who have paid may get. */
export const needsScreening = ({ link }: UploadedFile, paid: boolean, source: string) =>
  link.includes('.pdf') && !paid && source !== 'update_shipping_details';

/** Whether a waiting file shows as a picture. */
export const showsAsPicture = ({ name }: UploadedFile) =>
  /\.(jpg|jpeg|png|webp|gif)$/.test(name) || /\.(heic|bmp|jfif)$/i.test(name);
