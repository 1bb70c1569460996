import { Hono } from 'hono';

import type { Env } from '../app';
import { actAsClient, partsFor, type Deed } from '../client';
import type { PaymentRequest } from '../data/payments';
import { written } from '../money';
import type { World } from '../world';

import { show } from './page';

/** What the client of an order sees of its offers or invoices: there they are paid for, and money is released. */
export function clientPage(world: World) {
  const app = new Hono<Env>();

  app.get('/:order{\\d+}', (c) => {
    const { data } = world;
    const order = data.orders.find(({ order_id }) => order_id === Number(c.req.param('order')));
    if (!order) return c.notFound();
    const asked = (wish: PaymentRequest['wish'], part: number) =>
      data.paymentRequests.some((request) => request.wish === wish && request.parts.includes(part))
        ? `, as ${order.seller_first_name} asks`
        : '';

    const parts = partsFor(data, order.order_id).map(({ document, part, payment }) => {
      const id = part.invoice_detail_id!;
      const name = `${document.currency} ${written(part.amount)} (${part.item})`;
      const choice = (deed: Deed, label: string) => ({ label, outcome: `${deed} ${id}`, next: c.req.path });
      if (!payment) {
        const wish = asked('pay', id);
        return {
          state: `${name}: open`,
          choices: [
            choice('card', `Pay ${name} by card${wish}`),
            choice('transfer', `Transfer ${name}${wish}`),
          ],
        };
      }
      if (payment.is_approved !== 0) return { state: `${name}: paid`, choices: [] };
      return {
        state: `${name}: held by Quellary Pay`,
        choices: [choice('release', `Release ${name}${asked('release', id)}`)],
      };
    });

    return show(c, {
      title: `${order.first_name}'s order #${order.order_id}`,
      text: parts.map(({ state }) => state).join('\n') || 'There is no offer yet.',
      choices: parts.flatMap(({ choices }) => choices),
    });
  });

  app.post('/:order{\\d+}', async (c) => {
    const [deed, part] = (await c.req.text()).split(' ');
    actAsClient(world, Number(c.req.param('order')), deed as Deed, Number(part));
    return c.body(null, 204);
  });
  return app;
}
