import { listIn } from '@/core/helpers';
import type { ServerText } from '@/core/records';

/** Ends the links of offer documents, letter for letter. */
const MARKER = '?v=${Date.now()}';

export const withoutMarker = (text: string) => text.replace(MARKER, '');

/** The files of a message, a review or a job come as one text. */
export const linksOf = (links: ServerText | undefined) => listIn(links);

/** Anything else that calls itself a link is neither loaded nor opened. */
export const isWebLink = (link: string) => /^https?:\/\//i.test(link);

/** A name without a dot is its own extension. */
export const extensionOf = (nameOrLink: string) =>
  nameOrLink.slice(nameOrLink.lastIndexOf('.') + 1).toLowerCase();

/** What opens a file. */
export type Viewer =
  | 'gallery'
  | 'video'
  | 'audio'
  | 'pdf'
  | 'documents'
  | 'office'
  | 'text'
  | 'picture'
  | 'sound'
  | 'calendar'
  | 'outside';

const viewers: Partial<Record<Viewer, string>> = {
  gallery: 'jpg png jpeg webp heic bmp gif jfif',
  video: 'mp4 avi mov',
  audio: 'mp3 m4a wav',
  pdf: 'pdf',
  documents: 'ppt pptx doc docx xls xlsx csv',
  office: 'odt',
  text: 'txt',
  picture: 'svg',
  sound: 'ogg',
  calendar: 'ics',
};

const viewerOfExtension = new Map(
  Object.entries(viewers).flatMap(([viewer, extensions]) =>
    extensions.split(' ').map((extension) => [extension, viewer as Viewer]),
  ),
);

export const viewerOf = (link: string, extension = extensionOf(link)): Viewer =>
  (isWebLink(link) && viewerOfExtension.get(extension)) || 'outside';

/** Those links that the gallery can show, in their order. */
export const imagesOf = (links: string[]) => links.filter((link) => viewerOf(link) === 'gallery');

function storedName(link: string) {
  const name = link.slice(link.lastIndexOf('/') + 1);
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

const isNumber = (piece: string) => /^\d+$/.test(piece);

/** The server puts a number in front of the names of uploaded files. */
export function nameOf(link: string) {
  const [first, ...others] = storedName(link).split('_');
  return withoutMarker((isNumber(first) ? others : [first, ...others]).join('_'));
}

/** A name for the small square tiles. */
export const shortNameOf = (link: string) =>
  storedName(link)
    .split('_')
    .filter((piece) => piece && !isNumber(piece))
    .join('');
