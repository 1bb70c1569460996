import { MixPanelTrack } from '@/core/analytics';
import { ShowMessage } from '@/core/notices';
import type { AverageReview } from '@/core/records';
import { getState } from '@/core/store';
import { Menu, showSheet } from '@/widgets/sheet';

import type { Picture } from '../Carousel';
import { PortfolioSearchView, PREVIEW_SHEET } from '../preview';

interface Props {
  pictures: Picture[];
  reviews: AverageReview[];
  category: number;
}

/** The menu of the screen's header, and what it leads to. */
export function CustomerPreview(props: Props) {
  function view() {
    if (!props.pictures.length) {
      return ShowMessage.message("Please Upload Images to your Portfolio to view what client's can see.");
    }
    showSheet(PREVIEW_SHEET);
    MixPanelTrack.portfolioCustomerPreview(getState().sellerDetails, 'View Search View');
  }

  return (
    <>
      <Menu
        id="portfolio-details-actionsheet"
        entries={() => [{ label: 'Customer Preview', onPress: view }]}
      />
      {props.pictures.length > 0 && <PortfolioSearchView {...props} />}
    </>
  );
}
