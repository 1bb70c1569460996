import { plainDigits } from './plainDigits';

/** For what takes plain letters only. Phones put curly quotes and long dashes in the place of those that are typed. */
export const plainMarks = (typed: string) =>
  plainDigits(typed).replace(/[‘’]/g, "'").replace(/[“”]/g, '"').replace(/[–—]/g, '-');
