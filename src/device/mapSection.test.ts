/*
 * Checks the map's arithmetic: from place to point and back, from what each phone tells to one
 * common section, and through zooming and moving up to their limits.
 */
import { moved, zoomed } from './browserMap';
import { pointOf, sectionAround, sectionOf, spotAt } from './mapSection';

const size = { width: 400, height: 600 };
const melbourne = { lat: -37.81, lng: 144.96 };

test('a place is found where it is drawn, also across the date line', () => {
  for (const spot of [melbourne, { lat: 64, lng: -179.99 }]) {
    // The middle lies at 179.98 both times, so the second spot, at -179.99, is just 0.03 degrees
    // away across the date line.
    const section = sectionAround({ ...spot, lng: 179.98 }, 8, size);
    const found = spotAt(section, size, pointOf(section, size, spot));
    expect([found.lat, found.lng]).toEqual([expect.closeTo(spot.lat, 6), expect.closeTo(spot.lng, 6)]);
  }
  const { x } = pointOf(sectionAround({ lat: 0, lng: 179.9 }, 1, size), size, { lat: 0, lng: -179.9 });
  // The width is the tighter side, giving 400 points to a degree. The short way round is 0.2
  // degrees, so the place lies 80 points right of the middle, at 280.
  expect(x).toBeCloseTo(200 + 0.2 * 400);
});

test('both kinds of phone show a place at the same point', () => {
  const section = { middle: melbourne, world: 4096 };
  const [top, bottom] = [0, 600].map((y) => spotAt(section, size, { x: 0, y }).lat);
  // 400 of 4096 points make about 35.16 degrees, from which `sectionOf` must get 4096 back.
  const region = { longitude: 144.96, longitudeDelta: (400 / 4096) * 360, latitudeDelta: top - bottom };
  const iPhone = sectionOf({ ...region, latitude: melbourne.lat }, size, false);
  const android = sectionOf({ ...region, latitude: (top + bottom) / 2 }, size, true);
  const hobart = { lat: -42.88, lng: 147.33 };
  for (const told of [iPhone, android]) {
    const { x, y } = pointOf(told, size, hobart);
    const expected = pointOf(section, size, hobart);
    expect([x, y]).toEqual([expect.closeTo(expected.x, 3), expect.closeTo(expected.y, 3)]);
  }
});

test('what lies between two fingers stays there, as far as the scale goes', () => {
  const section = sectionAround(melbourne, 4, size);
  const about = { x: 50, y: 500 };
  const spot = spotAt(section, size, about);
  // The last two factors go far beyond the scale, so the point must also hold where zooming is cut
  // short.
  for (const times of [0.5, 3, 1e9, 1e-9]) {
    const { x, y } = pointOf(zoomed(section, size, times, about), size, spot);
    expect([x, y]).toEqual([expect.closeTo(50, 3), expect.closeTo(500, 3)]);
  }
  expect(zoomed(section, size, 1e9, about).world).toBe(256 * 2 ** 14);
  // However far the map is dragged, its middle stops at 85 degrees.
  expect(moved(section, size, { x: 0, y: 1e9 }).middle.lat).toBe(85);
});
