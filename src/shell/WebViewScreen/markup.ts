import type { WebViewScreenParams } from '@/core/records';

export type FileAs = NonNullable<WebViewScreenParams['fileAs']>;

const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/"/g, '&quot;');

const content: Record<FileAs, (given: string) => string> = {
  // A drawing that is a picture runs nothing, loads nothing and takes no touch.
  picture: (link) => `<img src="${escaped(link)}" alt="This picture could not be loaded.">`,
  sound: (link) => `<video src="${escaped(link)}" controls playsinline></video>`,
  text: (text) => `<pre>${escaped(text)}</pre>`,
};

const HEAD = `<!doctype html><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { margin: 0; font: 16px sans-serif }
  img, video { display: block; width: 100% }
  pre { margin: 16px; white-space: pre-wrap; overflow-wrap: anywhere }
</style>`;

/**
 * A file that somebody else has sent, within a page of ours. As a page of its own it could pose as one of the app's
 * and ask for a password. `given` is the text of a text, and the address of anything else.
 */
export const markupOf = (as: FileAs, given: string) => HEAD + content[as](given);
