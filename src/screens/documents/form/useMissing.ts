import { createContext, useContext } from 'react';

import type { Asked } from '../rules/written';

/** The fields that were empty when the seller tried to save, and still are. */
export const MissingContext = createContext<Asked[]>([]);

/** Gives what stands at such a field. */
export function useMissing() {
  const missing = useContext(MissingContext);
  return (name: Asked, error = 'This field is mandatory') => (missing.includes(name) ? error : undefined);
}
