import { serverDate } from '@/core/dates';
import type { BuyArtSale, OrderDetails, ServerDate } from '@/core/records';

/** From here on orders use offers; older ones keep their quotes and invoices. */
export const FIRST_OFFERS = '2022-08-23 00:00:00';

export function usesOffers(createdDate: ServerDate | undefined) {
  const created = serverDate(createdDate);
  return created !== null && !created.isBefore(FIRST_OFFERS);
}

/** References to other records come empty in several ways. */
export const isPresent = (reference: unknown) =>
  reference !== undefined && reference !== null && reference !== '';

/** The client bought a finished artwork, whose sale has a record of its own. */
export const isSoldArtwork = (order: Pick<OrderDetails, 'sold_product_id'> | undefined) =>
  isPresent(order?.sold_product_id);

export const isCancelled = ({ status }: Pick<BuyArtSale, 'status'>) => status?.toLowerCase() === 'cancelled';

export const isArchived = (order: Pick<OrderDetails, 'is_archive'> | undefined) => order?.is_archive === 1;

/** What a seller may not read yet keeps its length and its words. */
export const masked = (text: string) => text.replace(/[^ ]/gsu, '*');
