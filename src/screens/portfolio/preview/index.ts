import type { ComponentType } from 'react';

import type { AverageReview, PortfolioImage } from '@/core/records';

interface Props {
  /** Those that are shown. */
  artworks: PortfolioImage[];
  reviews: AverageReview[];
  category: number;
}

// Not there yet: until then the menu doesn't offer it. It is a sheet, "search-page-portfolio-actionsheet".
export const PortfolioSearchView: ComponentType<Props> | undefined = undefined;
