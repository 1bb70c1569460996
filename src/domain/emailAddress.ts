/** The form in which an address is tested and signs in: what a keyboard adds around it doesn't count. */
export const cleanEmail = (typed: string) => typed.trim().toLowerCase();

const word = String.raw`[^\s@"<>()[\]\\.,;:]+`;
const localPart = String.raw`(?:${word}(?:\.${word})*|".+")`;
const domain = String.raw`(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})`;
const address = new RegExp(`^${localPart}@${domain}$`);

export const isEmailAddress = (typed: string) => address.test(cleanEmail(typed));
