import { useState } from 'react';

import type { Id } from '@/core/api';

/**
 * Which of the pictures is on top: its place and what puts another one there. It stays while the list only
 * grows; another list begins with its first.
 */
export function useTop(ids: Id[]) {
  const [held, setHeld] = useState<{ id: Id; list: string }>();
  const list = `${ids.join()},`;
  const top = held && list.startsWith(held.list) ? Math.max(0, ids.indexOf(held.id)) : 0;
  return [top, (index: number) => setHeld({ id: ids[index], list })] as const;
}
