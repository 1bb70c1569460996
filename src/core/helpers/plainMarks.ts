/** Phones put curly quotes and long dashes in the place of those that the seller types. */
export const plainMarks = (typed: string) =>
  typed.replace(/[‘’]/g, "'").replace(/[“”]/g, '"').replace(/[–—]/g, '-');
