/**
 * How many times its size a text may grow for readers who want it large. Most texts have no limit, and what they
 * stand in grows with them.
 */
export const growth = {
  /** Titles and the labels of buttons, which are large already. */
  large: 1.5,
  /** Texts in bars, discs and marks that can't grow. */
  inPlace: 1.2,
} as const;

/** The size of a title's type at which so many letters fill a line. */
export const sizeOfTitle = (letters: number, width: number) => width / (0.56 * letters);

/** How many times its size a title may grow, so that this many letters still fill no more than a line. */
export const growthOfTitle = (letters: number, { size, width }: { size: number; width: number }) =>
  Math.max(1, Math.min(growth.large, sizeOfTitle(letters, width) / size));
