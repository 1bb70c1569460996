import type { SellerDetails } from '@/core/records';
import { OTPDetails, OTPOrderCount, QuietOrders, useQuietOrders } from '@/screens/orders';
import { Banner } from '@/widgets';

import { offPlatformNotice } from './rules';

/** Leads to the orders whose clients the seller talks to elsewhere. */
export function OffPlatformNotice({ seller }: { seller: SellerDetails }) {
  const notice = offPlatformNotice(seller);
  const quiet = useQuietOrders('dashboard', { opensItself: notice !== undefined });
  return (
    <>
      {notice && (
        <Banner mark={!notice.isCanvas} text={notice.text}>
          {!notice.isCanvas && <OTPDetails />}
          <OTPOrderCount {...quiet} />
        </Banner>
      )}
      <QuietOrders {...quiet} />
    </>
  );
}
