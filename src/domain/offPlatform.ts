import type { SellerDetails } from '@/core/records';

/** How many more orders may go quiet is only said once it are few. */
export const isRunningOut = ({ otp_order_balance: balance }: SellerDetails) =>
  typeof balance === 'number' && balance < 3;

/** Artists without murals have no such limit: their quiet orders are counted. */
export const hasQuietArtworks = ({ canvas_otp_count: count, artist_type }: SellerDetails) =>
  (count ?? 0) >= 1 && artist_type === 'non_mural';
