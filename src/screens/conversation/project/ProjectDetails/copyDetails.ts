import { MixPanelTrack } from '@/core/analytics';
import { COMMON_FAILURE, type Id } from '@/core/api';
import { ShowMessage } from '@/core/notices';
import { getSeller } from '@/core/store';
import { copyText } from '@/device/clipboard';

const textOf = (value: unknown) => (value ? String(value) : '');

function trackShippingDetails(action: string, orderId: Id) {
  const seller = getSeller();
  MixPanelTrack.shippingDetails(
    textOf(seller?.seller_id),
    action,
    textOf(orderId),
    textOf(seller?.subscription_role),
    textOf(seller?.subscribed),
  );
}

export async function copyDetailsToClipboard(value: string, label: string, orderId: Id) {
  const copied = await copyText(value);
  ShowMessage.message(copied ? `${label} copied to clipboard` : COMMON_FAILURE);
  if (copied) trackShippingDetails(`Copy ${label} Value`, orderId);
}
