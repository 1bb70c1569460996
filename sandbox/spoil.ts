import { setTimeout as wait } from 'node:timers/promises';

import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { Context } from 'hono';

import type { Env } from './app';
import { served, type OperationName } from './operations/call';
import { retyped } from './retyped';
import type { World } from './world';

export const DROPPED = RESPONSE_ALREADY_SENT;

/** The reply that an ordered fault puts in place of the real one, if any. `act` does what was asked for. */
export async function spoil(
  world: World,
  c: Context<Env>,
  operation: string,
  act: () => Promise<{ body: unknown } | undefined> = async () => undefined,
) {
  let fault = world.faults.take(operation);
  if (!fault) return undefined;
  if (fault.delayMs) await wait(fault.delayMs);
  if (fault.drop) {
    if (fault.drop === 'answer') await act();
    // A browser quietly repeats a request whose connection just closes; it gives up on a broken reply.
    c.env.incoming.socket.end('dropped\r\n');
    return DROPPED;
  }
  if (fault.retyped) {
    const { reply } = served[operation as OperationName] as { reply?: object };
    fault = { ...fault, body: retyped((await act())?.body, reply) };
  }
  if (fault.status === undefined && fault.body === undefined) return undefined;
  const body = fault.body ?? { success: false, result: '' };
  const status = (fault.status ?? 200) as 200;
  return typeof body === 'string' ? c.text(body, status) : c.json(body, status);
}
