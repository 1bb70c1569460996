/** A place on the map, in degrees. */
export interface Spot {
  lat: number;
  lng: number;
}

/** What a map shows of the world. */
export interface Section {
  middle: Spot;
  /** How wide the whole world is at this scale, in the map's own points. */
  world: number;
}

export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** How far out and in a map goes, as maps count it: each level doubles the scale. */
export const ZOOM = { farthest: 4, nearest: 14 };

// The whole world as a square from 0 to 1, as maps draw it.
const across = (lng: number) => lng / 360 + 0.5;
const down = (lat: number) => 0.5 - Math.log(Math.tan(((lat + 90) * Math.PI) / 360)) / (2 * Math.PI);
const latAt = (y: number) => (Math.atan(Math.exp((0.5 - y) * 2 * Math.PI)) * 360) / Math.PI - 90;

/** The shorter way round the world. */
const wrapped = (way: number) => way - Math.round(way);

/** Where a place lies on a map of this size. */
export const pointOf = ({ middle, world }: Section, { width, height }: Size, { lat, lng }: Spot): Point => ({
  x: width / 2 + wrapped(across(lng) - across(middle.lng)) * world,
  y: height / 2 + (down(lat) - down(middle.lat)) * world,
});

export const spotAt = ({ middle, world }: Section, { width, height }: Size, { x, y }: Point): Spot => ({
  lat: latAt(down(middle.lat) + (y - height / 2) / world),
  lng: wrapped(across(middle.lng) - 0.5 + (x - width / 2) / world) * 360,
});

/** Shows as many degrees around a place in both directions. */
export function sectionAround(middle: Spot, span: number, { width, height }: Size): Section {
  const high = down(middle.lat - span / 2) - down(middle.lat + span / 2);
  return { middle, world: Math.min((width * 360) / span, height / high) };
}

/** How the phones' maps tell what they show. */
export interface Region {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
}

/**
 * iPhones give the latitude that stands in the middle of the map, Android the mean of those at its edges, which
 * lies elsewhere when a map shows much of the world.
 */
export function sectionOf(region: Region, { width }: Size, isMean: boolean): Section {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  const half = latitudeDelta / 2;
  const lat = isMean ? latAt((down(latitude - half) + down(latitude + half)) / 2) : latitude;
  // Across the date line it is counted the other way.
  const wide = longitudeDelta > 0 ? longitudeDelta : longitudeDelta + 360;
  return { middle: { lat, lng: longitude }, world: (width * 360) / wide };
}
