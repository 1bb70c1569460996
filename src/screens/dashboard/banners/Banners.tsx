import { useRemembered } from '@/core/hooks';
import { open } from '@/core/navigation';
import { CategoryId } from '@/domain/categories';
import { isRejected } from '@/domain/isRejected';
import { VerifyEmail } from '@/screens/auth';
import { RestrictedStripe, ShowBankDetailsAlert } from '@/screens/payments';
import { Banner } from '@/widgets';

import type { DashboardData } from '../useDashboard';

import { AccountReview } from './AccountReview';
import { OffPlatformNotice } from './OffPlatformNotice';
import { slowResponse } from './rules';

const openPortfolio = (navigateTo: number) => open('Portfolio', { navigateTo });

/** What needs the seller's attention, above the greeting. Each goes by itself with its reason. */
export function Banners({
  seller,
  isRestricted,
  bankAccounts,
  shortOfImages,
  unmeasured,
  reload,
}: DashboardData) {
  const [isAlertShown, setAlertShown] = useRemembered('isResponseRateAlertShown');
  if (!seller) return null;
  const hours = isAlertShown === null && slowResponse(seller.response_rate);
  const [withoutImages] = (seller.is_visible && !isRejected(seller) && shortOfImages) || [];
  const count = unmeasured?.length ?? 0;

  return (
    <>
      {isRestricted && <RestrictedStripe source="dashboard" />}
      <OffPlatformNotice seller={seller} />
      {seller.email_verified === 0 && (
        <Banner mark text="Please Verify Your Email Address">
          <VerifyEmail getSellerDetails={reload} />
        </Banner>
      )}
      {seller.is_profile_active === 0 && seller.is_visible === 1 && (
        <Banner
          text="New leads are currently off because you are in Vacation Mode. To disable Vacation Mode, please change the settings here."
          action={{ label: 'Turn Off Vacation Mode', onPress: () => open('ProfileVisibility') }}
        />
      )}
      <ShowBankDetailsAlert paymentList={bankAccounts} source="dashboard" />
      {withoutImages && (
        <Banner
          text="For your profile to appear in our search pages, you must upload a minimum of 4 art images per selected category."
          action={{ label: 'Upload Here', onPress: () => openPortfolio(withoutImages.category_id) }}
        />
      )}
      {hours && (
        <Banner
          mark
          text={`Your average response time for conversations is ${hours} hours. Please improve your response rate by replying to new enquiries promptly.`}
          onClose={() => void setAlertShown('true')}
        />
      )}
      {count > 0 && (
        <Banner
          text={`${count} artwork${count > 1 ? 's' : ''} have been listed as available for sale but are missing dimensions. We need the size of these artwork for listing reasons. Please add those or mark as sold.`}
          action={{ label: 'Add Dimensions', onPress: () => openPortfolio(CategoryId.canvas) }}
        />
      )}
      <AccountReview seller={seller} />
    </>
  );
}
