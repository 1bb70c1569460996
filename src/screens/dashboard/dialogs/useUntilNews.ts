import { useState } from 'react';

/** For what was dealt with: it stays put aside until the record that asked for it has been fetched anew. */
export function useUntilNews(record: object | undefined) {
  const [last, setLast] = useState<object>();
  return [last !== undefined && last === record, () => setLast(record)] as const;
}
