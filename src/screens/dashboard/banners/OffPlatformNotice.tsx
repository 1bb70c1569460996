import type { SellerDetails } from '@/core/records';
import { OTPDetails, OTPOrderCount } from '@/screens/orders';
import { Banner } from '@/widgets';

import { offPlatformNotice } from './rules';

/** Leads to the orders whose clients the seller talks to elsewhere. */
export function OffPlatformNotice({ seller }: { seller: SellerDetails }) {
  const notice = offPlatformNotice(seller);
  if (!notice || !OTPOrderCount) return null;
  return (
    <Banner mark={!notice.isCanvas} text={notice.text}>
      {!notice.isCanvas && OTPDetails && <OTPDetails source="dashboard" />}
      <OTPOrderCount source="dashboard" />
    </Banner>
  );
}
