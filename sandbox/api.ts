import { Hono, type Context } from 'hono';

import type { Env } from './app';
import { sellerOf } from './data/accounts';
import { safeBody } from './journal';
import { handlers, isOpen } from './operations';
import { served, Refusal, type Call, type Handler, type OperationName } from './operations/call';
import { refuseEmpty } from './refuseEmpty';
import { DROPPED, spoil } from './spoil';
import type { World } from './world';

type Base = 'seller' | 'public';

const addresses = Object.entries(served).map(([name, { verb, path, base }]) => ({
  name: name as OperationName,
  verb: verb as string,
  base: base ?? 'seller',
  address: new RegExp(`^${path.replace(/[.*+?^$()|[\]\\]/g, '\\$&').replace(/\{\d\}/g, '([^/]+)')}$`),
}));

function find(verb: string, base: Base, path: string) {
  for (const { name, address, ...of } of addresses) {
    const match = of.verb === verb && of.base === base && address.exec(path);
    if (match) return { name, params: match.slice(1).map(decodeURIComponent) };
  }
  return undefined;
}

async function bodyOf(c: Context<Env>) {
  if (c.req.header('Content-Type')?.startsWith('multipart/')) return c.req.parseBody();
  const text = await c.req.text();
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
}

async function answer(handler: Handler | undefined, name: OperationName, call: Call) {
  if (!handler)
    return { status: 501, body: { success: false, result: '', message: `Not served yet: ${name}` } };
  if (!call.seller && !isOpen(name)) {
    return { status: 401, body: { success: false, result: '', message: 'Please sign in again' } };
  }
  try {
    return { status: 200, body: await handler(call) };
  } catch (error) {
    if (!(error instanceof Refusal)) {
      // A 500 would sign the seller out and hide what went wrong.
      console.error(`${name}:`, error);
      return {
        status: 400,
        body: { success: false, result: '', message: `${name} could not read what it was sent` },
      };
    }
    return { status: error.status, body: { success: false, result: '', message: error.message } };
  }
}

/** One of the marketplace's two APIs, answering by the app's own table of operations. */
export function api(world: World, base: Base) {
  const app = new Hono<Env>();
  app.all('/*', async (c) => {
    const path = c.req.path.slice(`/${base}/api/`.length);
    const found = find(c.req.method, base, path);
    const body = await bodyOf(c);
    const seller = sellerOf(world.data, c.req.header('Authorization'));
    if (seller) world.data.lastSeller = seller.record.seller_id;
    const entry = world.journal.add({
      kind: 'request',
      operation: found?.name,
      verb: c.req.method,
      path: path + new URL(c.req.url).search,
      body: found && safeBody(found.name, body),
      seller: seller?.record.email,
      status: 0,
    });
    if (!found) {
      entry.status = 404;
      return c.json(
        { success: false, result: '', message: `No such operation: ${c.req.method} ${path}` },
        404,
      );
    }
    const call: Call = {
      data: world.data,
      now: world.clock.now(),
      origin: new URL(c.req.url).origin,
      params: found.params,
      query: c.req.query(),
      body: body ?? {},
      seller: seller!,
    };
    const act = async () =>
      refuseEmpty(found.name, await answer(handlers[found.name], found.name, call), world.refusesEmpty);
    const spoilt = await spoil(world, c, found.name, act);
    if (spoilt) {
      entry.status = spoilt === DROPPED ? 0 : spoilt.status;
      return spoilt;
    }
    const reply = await act();
    entry.status = reply.status;
    return typeof reply.body === 'string'
      ? c.text(reply.body, reply.status as 200)
      : c.json(reply.body as object, reply.status as 200);
  });
  return app;
}
