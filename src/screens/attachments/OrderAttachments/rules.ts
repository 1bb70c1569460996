import type { ServerText } from '@/core/records';

import { extensionOf, isWebLink, linksOf, withoutMarker } from '../files';

const extensions = {
  images:
    'png heic bmp gif jpeg jpg tiff tif webp svg svgz cr2 crw nef pef jpe jif jfif jfi arw nrw k25 dib heif raw',
  videos: 'avi mov mpg mpeg mp4 wmv flv f4v mj2',
  audios: 'ogg mp3 wma wav acc m4a flac',
  files:
    'tex xls xlsx doc docx odt pdf rtf csv ics indd ind indt eps ai txt ppt pptx mkv hevc dwg 3dm dxf stp stl rvt',
};

export type Kind = keyof typeof extensions;

const kindOfExtension = new Map(
  Object.entries(extensions).flatMap(([kind, all]) =>
    all.split(' ').map((extension) => [extension, kind as Kind]),
  ),
);

export type Sorted = Record<Kind, string[]>;

/** The files of all messages by kind, in the order of the messages. What has no kind is left out. */
export function sortAttachments(messages: { chat_img?: ServerText }[]): Sorted {
  const sorted: Sorted = { images: [], videos: [], audios: [], files: [] };
  for (const link of messages.flatMap(({ chat_img }) => linksOf(chat_img))) {
    const kind = kindOfExtension.get(extensionOf(withoutMarker(link)));
    if (kind && isWebLink(link)) sorted[kind].push(link);
  }
  return sorted;
}
