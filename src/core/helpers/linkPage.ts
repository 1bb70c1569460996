import { config } from '@/core/config';

/** Where everybody finds a seller's link page. */
export const linkPage = (slug: string) => `${config.linkPageUrl}/${slug.toLowerCase()}`;
