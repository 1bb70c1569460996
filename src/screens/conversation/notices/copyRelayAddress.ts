import { MixPanelTrack } from '@/core/analytics';
import { COMMON_FAILURE, type Id } from '@/core/api';
import { ShowMessage } from '@/core/notices';
import { getSeller } from '@/core/store';
import { copyText } from '@/device/clipboard';

/** Copies an address under which the seller, or the client, gets this order's mail. */
export async function copyRelayAddress(
  address: string,
  orderId: Id | undefined,
  source: string,
  owner: 'seller' | 'buyer' = 'seller',
) {
  const copied = await copyText(address);
  ShowMessage.message(copied ? 'Email Copied to Clipboard' : COMMON_FAILURE);
  if (!copied) return;
  const seller = getSeller();
  MixPanelTrack.copyOrderBasedEmail(seller?.seller_id, seller?.email, address, owner, orderId, source);
}
