export interface Entry {
  box: string;
  /** The sizes at which screens draw it, the most common first. */
  at: [number, number][];
  /** The colours that screens give it. */
  colours?: Record<string, string>[];
  /** What it lies on, where that isn't white. */
  ground?: string;
}

/** The icons of each family by their names. */
export type Families = Record<string, Record<string, Entry>>;

export const square = (...sizes: number[]) => sizes.map((size): [number, number] => [size, size]);
export const filled = (...values: string[]) => values.map((filledColor) => ({ filledColor }));
