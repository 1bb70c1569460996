/** A name or a date that no line ends in the middle of. */
export const inOnePiece = (text: string) => text.replaceAll(' ', '\u00a0');
