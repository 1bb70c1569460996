import { resolve } from 'node:path';

import { createAdaptorServer, type ServerType } from '@hono/node-server';

import { createApp } from './app';
import { passOnUpdates } from './bundler';
import { createWorld } from './world';

interface Options {
  /** The next port answers as staging. */
  port: number;
  /** Where the browser build of the app lies. */
  appDir?: string;
  /** Address of a running bundler, in place of a built app. */
  bundler?: string;
}

function listen(server: ServerType, port: number) {
  return new Promise<ServerType>((done, failed) => {
    server.once('error', failed);
    server.listen(port, () => done(server));
  });
}

function close(server: ServerType) {
  return new Promise<void>((done) => {
    server.close(() => done());
    // Open event streams would hold the server up for ever.
    if ('closeAllConnections' in server) server.closeAllConnections();
  });
}

/** A marketplace of its own: several can run side by side in one process. */
export async function createSandbox({ port, appDir = 'dist/web', bundler }: Options) {
  const world = createWorld(`http://localhost:${port}`);
  const start = (staging: boolean) =>
    listen(
      createAdaptorServer(createApp(world, { staging, appDir: resolve(appDir), bundler })),
      staging ? port + 1 : port,
    );
  const production = await start(false);
  const staging = await start(true).catch(async (error) => {
    await close(production);
    throw error;
  });
  if (bundler) passOnUpdates(production, bundler);
  return {
    url: `http://localhost:${port}`,
    stagingUrl: `http://localhost:${port + 1}`,
    close: async () => void (await Promise.all([close(production), close(staging)])),
  };
}
