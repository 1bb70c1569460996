import { useState } from 'react';

/** The document that the seller is asked about, for as long as there is anything to ask: by its number. */
export function useAsked<Its>(find: (count: number) => Its | undefined) {
  const [count, ask] = useState<number>();
  const asked = count === undefined ? undefined : find(count);
  // Another one may get its number.
  if (count !== undefined && !asked) ask(undefined);
  return [asked, ask] as const;
}
