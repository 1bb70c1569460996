import type { Id } from '@/core/api';
import { sites } from '@/core/config';

/** Where clients find an artist. */
export const profilePage = (sellerId: Id) => `${sites.public}/artist/artist-for-hire/${sellerId}`;
