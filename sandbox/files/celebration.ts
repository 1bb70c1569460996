/*
 * Paints two celebration pictures point by point through png. Both work out a point's colour from
 * its place alone, measured so that shapes aren't stretched on pages that aren't square.
 */
import { png, type Paint } from './png';
import { random } from './random';

type Colour = ReturnType<Paint>;

const colours: Colour[] = [
  [238, 240, 103],
  [239, 165, 128],
  [159, 170, 205],
  [183, 229, 172],
  [242, 189, 87],
  [21, 145, 226],
];

/** Paper flakes on a dark ground. */
export function confetti() {
  // A fixed seed gives the same flakes at each call.
  const next = random('confetti');
  const flakes = Array.from({ length: 130 }, (_, index) => {
    const turn = next() * 3;
    return {
      x: next(),
      y: next() * 2,
      cos: Math.cos(turn),
      sin: Math.sin(turn),
      colour: colours[index % colours.length],
    };
  });
  // The page is twice as high as wide, so y is doubled to measure both ways in the same unit. The
  // offset is then turned into the flake's own axes, and the first flake that holds the point
  // wins.
  return png(240, 480, (x, y) => {
    const flake = flakes.find((each) => {
      const [across, down] = [x - each.x, 2 * y - each.y];
      return (
        Math.abs(across * each.cos + down * each.sin) < 0.03 &&
        Math.abs(down * each.cos - across * each.sin) < 0.013
      );
    });
    return flake?.colour ?? [28, 28, 34];
  });
}

/** A medal on a ribbon. */
export function medal(metal: Colour, width: number, height: number) {
  const paint: Paint = (x, y) => {
    // At 240 by 200 this runs from -0.6 to 0.6, which keeps the disc round.
    const across = (x - 0.5) * (width / height);
    const reach = Math.hypot(across, y - 0.64);
    if (reach < 0.2) return metal;
    if (reach < 0.25) return metal.map((part) => part * 0.8) as Colour;
    const isRibbon = y < 0.5 && Math.abs(Math.abs(across) - (0.5 - y) * 0.45) < 0.06;
    return isRibbon ? [51, 51, 51] : [255, 255, 255];
  };
  return png(width * 2, height * 2, paint);
}
