/*
 * Serves files under two routes: assets that are drawn on demand, and named files in folders. A
 * folder decides where content comes from: uploads in the world's data, drawn pictures, documents
 * put together at each request, or samples on disk. Content then leaves through one answer that
 * can also send a part of it, while undefined content ends as not found.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

import { Hono, type Context } from 'hono';

import type { Env } from '../app';
import type { World } from '../world';

import { asset } from './assets';
import { offerDocument } from './offerDocument';
import { pdf } from './pdf';
import { face, picture } from './pictures';

type Content = Buffer | undefined;

const types: Record<string, string> = {
  png: 'image/png',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  gif: 'image/gif',
  webp: 'image/webp',
  svg: 'image/svg+xml',
  pdf: 'application/pdf',
  mp4: 'video/mp4',
  mov: 'video/quicktime',
  wav: 'audio/wav',
  ogg: 'audio/ogg',
  mp3: 'audio/mpeg',
  m4a: 'audio/mp4',
  ics: 'text/calendar',
  txt: 'text/plain; charset=utf-8',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
};

/** The ring tone is drawn like the pictures, which an MP3 can't be. */
const assetTypes: Record<string, string> = { svg: types.svg, mp3: types.wav };

const samples = join(__dirname, 'samples');
/**
 * Drawn pictures depend on their names alone, so they are kept for the life of the process and
 * shared by all worlds in it.
 */
const drawn = new Map<string, Buffer>();

function draw(key: string, paint: () => Buffer) {
  const known = drawn.get(key);
  if (known) return known;
  const fresh = paint();
  drawn.set(key, fresh);
  return fresh;
}

async function contentOf(world: World, folder: string, name: string): Promise<Content> {
  // Drops the last extension, so "invoice_5004-1.pdf" becomes the title "invoice_5004-1" that
  // offerDocument takes apart.
  const title = name.replace(/\.\w+$/, '');
  if (folder === 'uploads') {
    // Pictures can be asked for in a second size, which bears its own name.
    return world.data.files.get(name) ?? world.data.files.get(name.replace('_o.jpg', '.jpg'));
  }
  if (folder === 'art') return draw(name, () => picture(title));
  if (folder === 'people') return draw(name, () => face(title));
  // Goes around the cache, because the paper follows data that can change between two requests.
  if (folder === 'offers' || folder.endsWith('invoice-img')) return offerDocument(world.data, title);
  if (folder === 'documents') return pdf([title, 'A document of the Quellary sandbox.']);
  // Names with a slash or backslash fall through to undefined, and so does a file that can't be
  // read.
  if (folder === 'samples' && !/[\\/]/.test(name))
    return readFile(join(samples, name)).catch(() => undefined);
  return undefined;
}

/** Players ask for parts of a sound or a film. */
function answer(c: Context<Env>, content: Buffer) {
  // Only a single range with a start is understood; another form, or a start at or past the end,
  // gets the whole content.
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(c.req.header('Range') ?? '') ?? [];
  if (from === undefined || Number(from) >= content.length) return c.body(new Uint8Array(content));
  // The end is inclusive and held within the content: of 1000 bytes, "bytes=200-" gives 200 to
  // 999, which is 800 bytes.
  const last = Math.min(to ? Number(to) : content.length - 1, content.length - 1);
  c.header('Content-Range', `bytes ${from}-${last}/${content.length}`);
  return c.body(new Uint8Array(content.subarray(Number(from), last + 1)), 206);
}

/** Every file that a message, a profile or a document names. */
export function files(world: World) {
  const app = new Hono<Env>();
  // Stands before the general route, which would match "/assets/name" as well.
  app.get('/assets/*', (c) => {
    // The cut has a fixed length, so the app has to be mounted under "/files".
    const path = c.req.path.slice('/files/assets/'.length);
    // Names ending in jpg or gif are sent as PNG too, since that is what the painters make.
    return c.body(new Uint8Array(draw(`assets/${path}`, () => asset(path))), 200, {
      'Content-Type': assetTypes[path.split('.').pop()!] ?? types.png,
    });
  });
  app.get('/:folder/:name', async (c) => {
    const name = c.req.param('name');
    const content = await contentOf(world, c.req.param('folder'), name);
    // An empty file still counts as content, because a buffer of no length is truthy.
    if (!content) return c.notFound();
    c.header('Access-Control-Allow-Origin', '*');
    c.header('Accept-Ranges', 'bytes');
    c.header('Content-Type', types[name.split('.').pop()!.toLowerCase()] ?? 'application/octet-stream');
    return answer(c, content);
  });
  return app;
}
