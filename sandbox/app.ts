import type { HttpBindings } from '@hono/node-server';
import { Hono } from 'hono';

import { api } from './api';
import { appFiles } from './appFiles';
import { controls } from './controls';
import { files } from './files';
import type { World } from './world';

export type Env = { Bindings: HttpBindings };

export interface Site {
  staging: boolean;
  appDir: string;
}

export function createApp(world: World, site: Site) {
  const app = new Hono<Env>();
  app.route('/sandbox', controls(world));
  app.route('/seller/api', api(world, 'seller'));
  app.route('/public/api', api(world, 'public'));
  app.all('/seller/*', (c) => c.notFound());
  app.all('/public/*', (c) => c.notFound());
  app.all('/services/*', (c) => c.notFound());
  app.route('/files', files(world));
  app.all('/files/*', (c) => c.notFound());
  app.route('/', appFiles(site));
  return app;
}
