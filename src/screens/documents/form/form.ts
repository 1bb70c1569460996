import type { Terms } from '../rules/price';
import type { Changed, Written } from '../rules/written';

/** How the pieces of a document's form change what is written. The reason why a change can't be made is told. */
export type Change = (make: (written: Written, terms: Terms) => Changed) => void;
