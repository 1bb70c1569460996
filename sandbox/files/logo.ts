/*
 * Writes a firm's logo as SVG text, with colour and mark chosen by numbers seeded with the name.
 */
import { pick, random } from './random';

/**
 * The marks stay between 10 and 70 in height, clear of the name at 100.
 */
const marks = [
  '<circle cx="110" cy="40" r="28"/>',
  '<path d="M110 10l30 56H80z"/>',
  '<path d="M82 12h56v56H82z"/>',
  '<path d="M82 68a28 28 0 0 1 56 0zM96 34h28v-22H96z"/>',
  '<path d="M110 10l30 30-30 30-30-30z"/>',
  '<path d="M82 68V12h18v38h38v18z"/>',
];

const colours = ['#c2410c', '#0f766e', '#6d28d9', '#be185d', '#1d4ed8'];

/** A firm's mark above its name. */
export function logo(name: string) {
  const next = random(name);
  // "Hill%20House" is shown as "Hill House", while the seed stays the encoded form.
  const title = decodeURIComponent(name).replace('&', '&amp;');
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 220 110" width="440" height="220" fill="${pick(colours, next)}">` +
      `${pick(marks, next)}<text x="110" y="100" text-anchor="middle" font-family="Georgia, serif" font-size="24" font-weight="bold">${title}</text></svg>`,
  );
}
