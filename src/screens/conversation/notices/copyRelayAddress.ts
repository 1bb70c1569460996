import { MixPanelTrack } from '@/core/analytics';
import type { Id } from '@/core/api';
import { copyAndTell } from '@/core/helpers';
import { getSeller } from '@/core/store';

/** Copies an address under which the seller, or the client, gets this order's mail. */
export async function copyRelayAddress(
  address: string,
  orderId: Id | undefined,
  source: string,
  owner: 'seller' | 'buyer' = 'seller',
) {
  if (!(await copyAndTell(address, 'Email Copied to Clipboard'))) return;
  const seller = getSeller();
  MixPanelTrack.copyOrderBasedEmail(seller?.seller_id, seller?.email, address, owner, orderId, source);
}
