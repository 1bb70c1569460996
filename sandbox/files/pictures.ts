/*
 * Paints landscapes and faces from a name, the same picture for the same name. Each painter first
 * draws its random choices, then returns a function that colours single points from them. The
 * order of those draws is part of the result: one more in between changes the pictures of all
 * names.
 */
import { png, type Paint } from './png';
import { pick, random } from './random';

type Colour = [number, number, number];

const palettes: Colour[][] = [
  [
    [253, 240, 213],
    [242, 132, 130],
    [132, 165, 157],
    [61, 90, 108],
    [246, 189, 96],
  ],
  [
    [224, 242, 241],
    [233, 196, 106],
    [42, 157, 143],
    [38, 70, 83],
    [231, 111, 81],
  ],
  [
    [250, 226, 219],
    [157, 78, 221],
    [90, 24, 154],
    [36, 0, 70],
    [255, 158, 0],
  ],
  [
    [237, 246, 249],
    [131, 197, 190],
    [0, 109, 119],
    [25, 52, 65],
    [226, 149, 120],
  ],
  [
    [255, 245, 225],
    [188, 108, 37],
    [96, 108, 56],
    [40, 54, 24],
    [221, 161, 94],
  ],
];

/**
 * A share of 0 gives the first colour and 1 the other; 253 and 242 at 0.5 give 247.5, which loses
 * its fraction when stored as a byte.
 */
const mix = (one: Colour, other: Colour, share: number) =>
  one.map((part, index) => part + (other[index] - part) * share) as Colour;

/** Hills under a sun: a small wall painting, another one for each name. */
function landscape(name: string): Paint {
  const next = random(name);
  // The first colour lights the sky and the other four are left: three for the hills, the last for
  // the sun.
  const [light, ...colours] = pick(palettes, next);
  const sun = { x: 0.2 + next() * 0.6, y: 0.2 + next() * 0.2, size: 0.08 + next() * 0.1 };
  const hills = [0.5, 0.65, 0.8].map((height, index) => {
    const start = next() * 6;
    return {
      colour: colours[index],
      // Smaller y is higher up, so a point belongs to the hill when its y is greater than this.
      top: (x: number) => height + 0.08 * Math.sin(x * (4 + index * 3) + start),
    };
  });
  return (x, y) => {
    // Hills are listed from far to near, and the last match puts the nearest in front.
    const hill = hills.findLast(({ top }) => y > top(x));
    if (hill) return hill.colour;
    // 0.75 is 360 / 480, the shape of the page, and keeps the sun round.
    if (Math.hypot(x - sun.x, (y - sun.y) * 0.75) < sun.size) return colours[3];
    return mix(light, colours[0], y * 0.7);
  };
}

/** A head and shoulders in flat colours. */
function portrait(name: string): Paint {
  const next = random(name);
  const [light, ...colours] = pick(palettes, next);
  const skin = pick<Colour>(
    [
      [245, 208, 176],
      [224, 172, 125],
      [171, 113, 74],
      [110, 69, 45],
    ],
    next,
  );
  const hair = pick<Colour>(
    [
      [45, 34, 30],
      [121, 77, 46],
      [201, 159, 94],
      [120, 120, 125],
    ],
    next,
  );
  const within = (x: number, y: number, wide: number, high: number) => (x / wide) ** 2 + (y / high) ** 2 < 1;
  return (x, y) => {
    // Tested before the hair, which would otherwise cover the face; above 0.36 the hair shows as a
    // fringe.
    if (within(x - 0.5, y - 0.46, 0.17, 0.22) && y > 0.36) return skin;
    if (within(x - 0.5, y - 0.42, 0.21, 0.24)) return hair;
    // The centre lies below the page, so only the top of the ellipse appears as shoulders.
    if (within(x - 0.5, y - 1.05, 0.4, 0.36)) return colours[1];
    return mix(light, colours[0], y * 0.4);
  };
}

export const picture = (name: string) => png(480, 360, landscape(name));
export const face = (name: string) => png(160, 160, portrait(name));
