const literally = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** Finds any of the words where it stands by itself, in capitals or not. */
export function wholeWords(words: readonly string[], { anyForDot = false, everyOne = false } = {}) {
  const source = words.map(literally).join('|');
  const pattern = anyForDot ? source.replaceAll('\\.', '.') : source;
  return new RegExp(`(?<!\\w)(?:${pattern})(?!\\w)`, everyOne ? 'gi' : 'i');
}

/** Whether one of the pieces occurs anywhere in the text, in capitals or not. */
export function holdsAny(text: string, pieces: readonly string[] = []) {
  const lower = text.toLowerCase();
  return pieces.some((piece) => lower.includes(piece));
}
