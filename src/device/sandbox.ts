/** What the browser build tells the sandbox about itself. Phones have no sandbox to tell. */
export function report(_entry: { kind: string; [detail: string]: unknown }) {}
