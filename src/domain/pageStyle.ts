import type { ServerText } from '@/core/records';

/** How the public page looks, under the names in which it is stored. */
export interface PageStyle {
  background_type: string;
  background_hex: string;
  button_background_hex: string;
  button_font_hex: string;
}

const plain: PageStyle = {
  background_type: 'flat',
  background_hex: '#eef067',
  button_background_hex: '#000',
  button_font_hex: '#fff',
};

const names = Object.keys(plain) as (keyof PageStyle)[];

function firstOf(stored: string): Partial<Record<keyof PageStyle, unknown>> | undefined {
  try {
    return JSON.parse(stored)?.[0];
  } catch {
    return undefined;
  }
}

/** What isn't stored, or can't be read, is as on a new page. */
export function readStyle(stored: ServerText | undefined): PageStyle {
  const found = stored ? firstOf(stored) : undefined;
  const kept = names.filter((name) => found?.[name] && typeof found[name] === 'string');
  return { ...plain, ...Object.fromEntries(kept.map((name) => [name, found?.[name]])) };
}

export const writeStyle = (style: PageStyle) =>
  JSON.stringify([Object.fromEntries(names.map((name) => [name, style[name]]))]);
