/*
 * Turns an asset path into bytes by the last part of the path: sounds first, then the pictures
 * drawn under a fixed name, then logos. Any other path seeds a face or a landscape.
 */
import { confetti, medal } from './celebration';
import { logo } from './logo';
import { face, picture } from './pictures';
import { png, type Paint } from './png';
import { ringTone } from './ringTone';

/** A white note on an orange page. */
const note: Paint = (x, y) => {
  // Places are shares of the page and y grows downwards. The stem at 0.62 ends at 0.70, where the
  // beam ends too.
  const isHead = (at: number) => ((x - at) / 0.08) ** 2 + ((y - 0.72) / 0.06) ** 2 < 1;
  const isStem = (at: number) => x > at + 0.045 && x < at + 0.08 && y > 0.3 && y < 0.72;
  const isBeam = x > 0.425 && x < 0.7 && y > 0.26 && y < 0.36;
  return isHead(0.38) || isHead(0.62) || isStem(0.38) || isStem(0.62) || isBeam
    ? [255, 255, 255]
    : [240, 138, 36];
};

/**
 * Functions rather than buffers, so that nothing is painted before it is asked for.
 */
const drawn: Record<string, () => Buffer> = {
  'audio.png': () => png(240, 240, note),
  'congratulations.gif': confetti,
  'top.jpg': () => medal([242, 189, 87], 240, 200),
  'pro.png': () => medal([190, 196, 204], 135, 190),
};

/** What the app shows and plays but doesn't carry along. */
export function asset(path: string) {
  const name = path.slice(path.lastIndexOf('/') + 1);
  if (name.endsWith('.mp3')) return ringTone();
  if (name in drawn) return drawn[name]();
  if (name.endsWith('.svg')) return logo(name.slice(0, -'.svg'.length));
  return path.includes('/people/') ? face(path) : picture(path);
}
