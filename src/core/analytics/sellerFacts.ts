import { getList } from '@/core/store';

const REJECTED = 'Rejected Artist';

export const roleName = (role: unknown) => (role === 1 ? REJECTED : role);

/** The arguments with which many events begin: who the seller is, their role, tier and membership status. */
export function sellerFacts() {
  const seller = getList().sellerDetails[0];
  return [
    seller?.seller_id,
    roleName(seller?.seller_role) as number | string | null | undefined,
    seller?.subscription_role || '',
    seller?.subscribed || '',
  ] as const;
}
