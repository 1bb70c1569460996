import { connect } from 'node:net';

import type { ServerType } from '@hono/node-server';
import { Hono } from 'hono';

import type { Env } from './app';

/** While the app is being worked on, its files come from the bundler, which keeps them up to date. */
export function bundlerFiles(origin: string) {
  const app = new Hono<Env>();
  app.all('/*', async (c) => {
    const { pathname, search } = new URL(c.req.url);
    const isPage = !/\.\w+$/.test(pathname) && c.req.header('Accept')?.includes('text/html');
    const reply = await fetch(origin + (isPage ? '/' : pathname) + search).catch(() => undefined);
    if (!reply) return c.text('The bundler is still starting: try again in a moment.', 503);
    const type = reply.headers.get('Content-Type') ?? 'application/octet-stream';
    return new Response(reply.body, { status: reply.status, headers: { 'Content-Type': type } });
  });
  return app;
}

/** Passes on the connection through which the bundler tells the page about changes. */
export function passOnUpdates(server: ServerType, origin: string) {
  const { hostname, port } = new URL(origin);
  server.on('upgrade', (request, socket, head) => {
    const bundler = connect(Number(port), hostname, () => {
      const headers = Object.entries({ ...request.headers, host: `${hostname}:${port}` });
      const lines = headers.map(([name, value]) => `${name}: ${value}`).join('\r\n');
      bundler.write(`GET ${request.url} HTTP/1.1\r\n${lines}\r\n\r\n`);
      bundler.write(head);
      bundler.pipe(socket).pipe(bundler);
    });
    bundler.on('error', () => socket.destroy());
    socket.on('error', () => bundler.destroy());
  });
}
