/** The room that each picture of the strip takes. */
export const STEP = 204;

/**
 * Where the strip scrolls to show a picture in its middle; before the first stands the tile that adds one,
 * unless there is none.
 */
export const stripOffset = (index: number, width: number, tiles: number) =>
  index === 0 ? 0 : Math.max(0, (index + tiles) * STEP - (width - STEP) / 2);

/**
 * The cards that can be seen: the one on top, the two behind it, and those on either side that appear or
 * vanish while the stack moves by one.
 */
export const seenCards = (top: number, count: number) => {
  const first = Math.max(0, top - 1);
  return Array.from({ length: Math.min(count, top + 4) - first }, (_, place) => first + place);
};
