import { ApiCall, type Id } from '@/core/api';
import type { BuyerContact } from '@/core/records';

/** A client's own contact details, which come with the leads that the seller bought. */
export async function fetchBuyerContact({ user_id }: { user_id: Id }): Promise<BuyerContact | undefined> {
  const reply = await ApiCall.getBuyerDetails({ user_id });
  const contact = reply?.data?.success ? reply.data.result : undefined;
  return contact && !Array.isArray(contact) ? contact : undefined;
}
