import type { ComponentType } from 'react';

import type { PortfolioDetailsParams } from '@/core/records';

// Not there yet. It takes the place of the artworks when the posts are opened.
export const InstagramPosts: ComponentType<PortfolioDetailsParams> | undefined = undefined;
