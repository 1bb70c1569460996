import { useState } from 'react';

/**
 * The document that the seller is asked about, by its number. Once there is nothing left to ask, the question closes
 * by itself: whoever answers it leaves that alone, as another may be open by then.
 */
export function useAsked<Its>(find: (count: number) => Its | undefined) {
  const [count, ask] = useState<number>();
  const asked = count === undefined ? undefined : find(count);
  // Another one may get its number.
  if (count !== undefined && !asked) ask(undefined);
  return [asked, ask] as const;
}
