import { brand } from '@/device/platform';

/** For free text. This maker's keyboards repeat words when they correct them. */
export const autoCorrects = brand.toLowerCase() !== 'samsung';
