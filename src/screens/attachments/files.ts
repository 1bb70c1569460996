import type { ServerText } from '@/core/records';

/** The files of a message, a review or a job come as one text. */
export const linksOf = (links: ServerText | undefined) => (links ? links.split(',') : []);

const IMAGES = ['jpg', 'png', 'jpeg', 'webp', 'heic', 'bmp', 'gif', 'jfif'];

export const extensionOf = (link: string) => link.slice(link.lastIndexOf('.') + 1).toLowerCase();

/** Those links that the gallery can show, in their order. */
export const imagesOf = (links: string[]) => links.filter((link) => IMAGES.includes(extensionOf(link)));
