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
