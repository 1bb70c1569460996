import type { ServerText } from '@/core/records';

/** Where a client wants an artwork sent. */
export interface ShippingAddress {
  address?: ServerText;
  apartment?: ServerText;
  city?: ServerText;
  area?: ServerText;
  pincode?: number | string | null;
  country?: ServerText;
  receiver_mobile?: number | string | null;
  message_description?: ServerText;
}

/** Comes as JSON. One that can't be read is none. */
export function readShippingAddress(json: ServerText | undefined): ShippingAddress | null {
  try {
    const address: unknown = JSON.parse(json || 'null');
    return typeof address === 'object' ? address : null;
  } catch {
    return null;
  }
}
