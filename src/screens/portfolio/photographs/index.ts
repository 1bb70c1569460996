import type { ComponentType } from 'react';

import type { PortfolioImage, ServiceSubCategory, ServiceTag } from '@/core/records';

interface Props {
  /** The seller's own, in their order. */
  subCategories: ServiceSubCategory[];
  tags: ServiceTag[];
  /** All photographs of the category. */
  artworks: PortfolioImage[];
  onClose: () => void;
}

// Not there yet: until then photographs are added like other artworks.
export const AddPhotographPortfolio: ComponentType<Props> | undefined = undefined;
