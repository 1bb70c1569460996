import type { Job } from '@/core/records';

/** The art categories that decide something by themselves, by the server's numbers. */
export const CategoryId = {
  mural: 1,
  illustrator: 32,
  sculpture: 35,
  signwriting: 37,
  canvas: 40,
  photography: 47,
  portrait: 52,
  sketch: 53,
} as const;

const shipped: readonly number[] = [CategoryId.canvas, CategoryId.portrait, CategoryId.sketch];

/** Artworks that are sent to the client. */
export const isShipped = (category: Job['category_id']) => shipped.includes(category ?? 0);
