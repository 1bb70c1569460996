/** Only some browsers can; the others say what stands in live regions. */
export const say = (text: string) => (document as { ariaNotify?: (text: string) => void }).ariaNotify?.(text);

export function sayOnIPhone() {}
