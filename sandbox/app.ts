import type { HttpBindings } from '@hono/node-server';
import { Hono } from 'hono';

import { api } from './api';
import { appFiles } from './appFiles';
import { bundlerFiles } from './bundler';
import { controls } from './controls';
import { files } from './files';
import { services } from './pages/services';
import { publicSite, sellerSite } from './pages/sites';
import type { World } from './world';

export type Env = { Bindings: HttpBindings };

export interface Site {
  staging: boolean;
  appDir: string;
  /** Address of a running bundler, in place of a built app. */
  bundler?: string;
}

export function createApp(world: World, site: Site) {
  const app = new Hono<Env>();
  app.route('/sandbox', controls(world));
  app.route('/seller/api', api(world, 'seller'));
  app.route('/public/api', api(world, 'public'));
  app.route('/seller', sellerSite(world));
  app.route('/artist', sellerSite(world));
  app.route('/public', publicSite());
  app.route('/services', services(world));
  app.route('/files', files(world));
  for (const taken of ['seller', 'artist', 'public', 'services', 'files', 'sandbox']) {
    app.all(`/${taken}/*`, (c) => c.notFound());
  }
  app.route('/', site.bundler ? bundlerFiles(site.bundler) : appFiles(site));
  return app;
}
