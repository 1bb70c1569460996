type Text = string | number | null | undefined;

/** What people write may be a number, "2024" or "7", and the server sends it as one. */
export const textOf = (value: Text) => String(value ?? '');

/** What a text like "3,14" lists. */
export const listIn = (text: Text) => textOf(text).split(',').filter(Boolean);
