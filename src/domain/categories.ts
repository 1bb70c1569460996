import { listIn } from '@/core/helpers/textOf';
import type { Job, SellerDetails } from '@/core/records';

/** The art categories that decide something by themselves, by the server's numbers. */
export const CategoryId = {
  mural: 1,
  illustrator: 32,
  sculpture: 35,
  signwriting: 37,
  canvas: 40,
  workshop: 41,
  mosaic: 42,
  chalk: 43,
  tattoo: 44,
  nft: 46,
  photography: 47,
  makeUp: 48,
  bodyArt: 49,
  videography: 50,
  caligraphy: 51,
  portrait: 52,
  sketch: 53,
  jewellery: 54,
  /** Has neither a portfolio nor prices. */
  wallLocations: 55,
  livePainting: 56,
} as const;

/** Whether it is one of the seller's own. */
export const isChosen = (seller: Pick<SellerDetails, 'service_id'> | undefined, category: number) =>
  listIn(seller?.service_id).includes(String(category));

const shipped: readonly number[] = [CategoryId.canvas, CategoryId.portrait, CategoryId.sketch];

/** Artworks that are sent to the client. */
export const isShipped = (category: Job['category_id']) => shipped.includes(category ?? 0);
