import type { ServerText } from '@/core/records';

export const linksOf = (attachment: ServerText | undefined) => attachment?.split(',').filter(Boolean) ?? [];

/** Documents of the order panel carry these characters behind their name. */
const TAIL = '?v=${Date.now()}';

export function fileName(link: string) {
  const name = link.replace(TAIL, '').split('/').at(-1)!;
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}
