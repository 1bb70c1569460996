import { MixPanelTrack } from '@/core/analytics';
import { ShowMessage } from '@/core/notices';
import type { AverageReview, PortfolioImage } from '@/core/records';
import { getState } from '@/core/store';
import { Menu, showSheet } from '@/widgets/sheet';

import { PortfolioSearchView } from '../preview';

interface Props {
  artworks: PortfolioImage[];
  reviews: AverageReview[];
  category: number;
}

/** The menu of the screen's header, and what it leads to. */
export function CustomerPreview(props: Props) {
  function view() {
    if (!props.artworks.length) {
      return ShowMessage.message("Please Upload Images to your Portfolio to view what client's can see.");
    }
    showSheet('search-page-portfolio-actionsheet');
    MixPanelTrack.portfolioCustomerPreview(getState().sellerDetails, 'View Search View');
  }

  return (
    <>
      <Menu
        id="portfolio-details-actionsheet"
        entries={() => [PortfolioSearchView && { label: 'Customer Preview', onPress: view }]}
      />
      {PortfolioSearchView && props.artworks.length > 0 && <PortfolioSearchView {...props} />}
    </>
  );
}
