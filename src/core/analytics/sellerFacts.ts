import { getSeller } from '@/core/store';

/** How the reports call a seller's role. */
export const roleName = <Role>(role: Role) => (role === 1 ? 'Rejected Artist' : role);

/** How the reports name the seller. */
export function sellerName() {
  const seller = getSeller();
  return `${seller?.first_name} ${seller?.last_name}`;
}

/** The arguments with which many events begin: who the seller is, their role, tier and membership status. */
export function sellerFacts() {
  const seller = getSeller();
  return [
    seller?.seller_id,
    roleName(seller?.seller_role),
    seller?.subscription_role || '',
    seller?.subscribed || '',
  ] as const;
}
