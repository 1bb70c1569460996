import { pointOf, spotAt, ZOOM, type Point, type Section, type Size } from './mapSection';

const worldAt = (level: number) => 256 * 2 ** level;
/** Maps end before the poles. */
const END = 85;

/** Drawn along by a finger. */
export function moved(section: Section, size: Size, { x, y }: Point): Section {
  const { lat, lng } = spotAt(section, size, { x: size.width / 2 - x, y: size.height / 2 - y });
  return { ...section, middle: { lat: Math.min(Math.max(lat, -END), END), lng } };
}

/** Larger or smaller, while what lies at `about` stays there. */
export function zoomed(section: Section, size: Size, times: number, about: Point): Section {
  const world = Math.min(Math.max(section.world * times, worldAt(ZOOM.farthest)), worldAt(ZOOM.nearest));
  const next = { ...section, world };
  const now = pointOf(next, size, spotAt(section, size, about));
  return moved(next, size, { x: about.x - now.x, y: about.y - now.y });
}

const steps = [0.01, 0.02, 0.05, 0.1, 0.2, 0.5, 1, 2, 5, 10];

interface Line {
  /** Where it stands on the map, from the left or from the top. */
  at: number;
  name: string;
}

/** Lines at round degrees, so that one sees how far a map has moved. */
export function gridOf(section: Section, size: Size): { across: Line[]; down: Line[] } {
  const apart = (step: number) => (step / 360) * section.world;
  const step = steps.find((each) => apart(each) > 90) ?? 10;
  const [from, to] = [
    spotAt(section, size, { x: 0, y: size.height }),
    spotAt(section, size, { x: size.width, y: 0 }),
  ];

  function lines(start: number, end: number, [plus, minus]: string, place: (degrees: number) => number) {
    const first = Math.ceil(start / step);
    return Array.from({ length: Math.max(0, Math.floor(end / step) - first + 1) }, (_, index) => {
      const degrees = (first + index) * step;
      const turned = degrees > 180 ? degrees - 360 : degrees;
      const name = `${Math.abs(turned).toFixed(step < 1 ? 2 : 0)}° ${turned < 0 ? minus : plus}`;
      return { at: place(degrees), name };
    });
  }

  return {
    across: lines(from.lat, to.lat, 'NS', (lat) => pointOf(section, size, { ...from, lat }).y),
    down: lines(
      from.lng,
      to.lng < from.lng ? to.lng + 360 : to.lng,
      'EW',
      (lng) => pointOf(section, size, { ...from, lng }).x,
    ),
  };
}
