const SHOWN = 20;

/** The last of the tones that were typed, as one line shows them. */
export const typedTones = (typed: string) =>
  typed && `${typed.length > SHOWN ? '...' : ''} ${typed.slice(-SHOWN)}`;
