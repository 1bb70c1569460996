export type Value = string | number | boolean;

export interface Option<Of extends Value> {
  value: Of;
  label: string;
  disabled?: boolean;
}

/** A bare value reads as itself. */
export type Options<Of extends Value> = readonly (Of | Option<Of>)[];

export const optionsOf = <Of extends Value>(options: Options<Of>): Option<Of>[] =>
  options.map((option) => (typeof option === 'object' ? option : { value: option, label: String(option) }));

/** The server gives numbers now as numbers, now as their text. */
export const isSame = (a: Value | null | undefined, b: Value) => a === b || String(a) === String(b);

export const isIn = (values: readonly Value[], value: Value) => values.some((held) => isSame(held, value));

/** A newly chosen value comes last. */
export const toggled = <Of extends Value>(values: readonly Of[], value: Of) =>
  isIn(values, value) ? values.filter((held) => !isSame(held, value)) : [...values, value];
