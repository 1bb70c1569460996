export interface Scale {
  min: number;
  max: number;
  step: number;
}

/** The nearest step of the scale. */
export function snap(value: number, { min, max, step }: Scale) {
  const steps = Math.round((value - min) / step);
  // Steps such as 0.1 would gather tiny remainders.
  return Math.min(max, Math.max(min, Number((min + steps * step).toFixed(6))));
}

/** Moves one thumb, which never passes its neighbours. */
export function moved(values: readonly number[], index: number, to: number, scale: Scale) {
  const low = values[index - 1] ?? scale.min;
  const high = values[index + 1] ?? scale.max;
  const next = Math.min(high, Math.max(low, snap(to, scale)));
  return values.map((value, place) => (place === index ? next : value));
}

/** The thumb that a finger at `at` takes; of two at the same place the one that can still move there. */
export function nearest(values: readonly number[], at: number) {
  const distances = values.map((value) => Math.abs(value - at));
  const closest = Math.min(...distances);
  return at > values[distances.indexOf(closest)]
    ? distances.lastIndexOf(closest)
    : distances.indexOf(closest);
}
