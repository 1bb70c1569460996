import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

import type { Env, Site } from './app';

const AS_STAGING = '<script>window.qlyStaging = true</script>';
const MISSING = 'The app is not built yet: run bin/start, or set APP_DIR to the folder of its browser build.';

/** The built app. Its own addresses, such as /job-details/5, all lead to the one page. */
export function appFiles({ staging, appDir }: Site) {
  const app = new Hono<Env>();
  app.get('/*', async (c, next) => {
    if (/\.\w+$/.test(c.req.path) && c.req.path !== '/index.html') return next();
    const page = await readFile(join(appDir, 'index.html'), 'utf8').catch(() => undefined);
    c.header('Cache-Control', 'no-store');
    if (!page) return c.text(MISSING, 503);
    return c.html(staging ? page.replace('<script', `${AS_STAGING}<script`) : page);
  });
  app.get(
    '/*',
    serveStatic({
      root: appDir,
      onFound: (path, c) => {
        // Names with a hash change with their content.
        const lasting = /[.-][0-9a-f]{32}\.\w+$/.test(path);
        c.header('Cache-Control', lasting ? 'public, max-age=31536000, immutable' : 'no-cache');
      },
    }),
  );
  return app;
}
