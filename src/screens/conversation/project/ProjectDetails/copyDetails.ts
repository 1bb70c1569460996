/*
 * Copies a value to the clipboard with a notice, then reports it to analytics.
 */
import { MixPanelTrack } from '@/core/analytics';
import type { Id } from '@/core/api';
import { copyAndTell } from '@/core/helpers';
import { getSeller } from '@/core/store';

/**
 * Any falsy value becomes an empty string, so false and 0 are reported like a missing value.
 */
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
  const isCopied = await copyAndTell(value, `${label} copied to clipboard`);
  // Only a copy that succeeded is reported, for instance as 'Copy City Value'.
  if (isCopied) trackShippingDetails(`Copy ${label} Value`, orderId);
}
