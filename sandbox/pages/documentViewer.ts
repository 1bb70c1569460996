import { Hono, type Context } from 'hono';

import type { Env } from '../app';

import { show } from './page';

/** Only the sandbox's own files can be had here. */
async function sizeOf(c: Context<Env>, link: string) {
  const { origin } = new URL(c.req.url);
  if (!URL.canParse(link) || new URL(link).origin !== origin) return undefined;
  const reply = await fetch(link);
  return reply.ok ? (await reply.arrayBuffer()).byteLength : undefined;
}

async function preview(c: Context<Env>, link = '') {
  const size = await sizeOf(c, link);
  if (size === undefined) return show(c, { title: 'No preview available', text: link });
  const name = decodeURIComponent(link.slice(link.lastIndexOf('/') + 1));
  return show(c, { title: name, text: `Here its pages would be shown (${size} bytes).` });
}

/** Stands in for the two outside services that show office documents. */
export function documentViewer() {
  const app = new Hono<Env>();
  app.get('/gview', (c) => preview(c, c.req.query('url')));
  // This one takes the address bare, to the end of its own.
  app.get('/op/embed.aspx', (c) => preview(c, /\?src=(.*)$/.exec(c.req.url)?.[1]));
  return app;
}
