import { backToFirst, replaceWith } from '@/core/navigation';

/** Leaves nothing underneath that the system's back could lead to. */
export function showOnly(route: 'SuspendedArtist' | 'Welcome') {
  backToFirst();
  replaceWith(route);
}
