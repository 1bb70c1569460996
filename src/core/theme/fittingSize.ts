/** The size of type at which a sum fits into a width, up to the usual one: a line must not end between its digits. */
export const fittingSize = (sum: string, width: number, usual: number) =>
  Math.min(usual, (2 * width) / sum.length);
