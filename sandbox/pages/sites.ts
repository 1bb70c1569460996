import { Hono, type Context } from 'hono';

import type { Env } from '../app';
import type { World } from '../world';

import { show } from './page';

/** Web pages know the seller who last used the app, as a browser that is signed in would. */
const visitor = (world: World) =>
  world.data.accounts.find(({ record }) => record.seller_id === world.data.lastSeller);

/** The seller's web site: where the pages of others return to, and where memberships are bought. */
export function sellerSite(world: World) {
  const app = new Hono<Env>();
  const simple =
    (title: string, text = '') =>
    (c: Context<Env>) =>
      show(c, { title, text });
  app.get('/stripe-return', simple('Back from your payout account'));
  app.get('/stripe-refresh', simple('Your payout account needs a new link'));
  app.get('/instagram', simple('Back from Instagram'));
  app.get('/login', simple('Log in'));
  app.get('/settings', simple('Settings'));
  app.get('/membership_checkout_success', simple('Your membership is active'));
  app.get('/membership_checkout_cancel', simple('Your membership was not paid'));

  /** The app also looks at the query, so the address to come must not stand in it. */
  const moveOn = (title: string) => (c: Context<Env>) => {
    const order = Number(c.req.query('order'));
    return show(c, { title, next: order ? `/seller/orders-inquiries/${order}` : '/seller/find-jobs' });
  };
  app.get('/payg_payment_success', moveOn('Thank you for your payment'));
  app.get('/payg_payment_cancel', moveOn('You have not paid'));

  app.get('/membership', (c) =>
    show(c, {
      title: 'Membership',
      text: `You are on ${visitor(world)?.record.subscription_role_name ?? 'no membership'}.`,
      choices: [
        { label: 'Choose Green', outcome: '4 Green membership', next: c.req.path },
        { label: 'Choose Gold (PAYG)', outcome: '3 Gold (PAYG)', next: c.req.path },
        { label: 'Choose Silver', outcome: '1 Silver membership', next: c.req.path },
      ],
    }),
  );
  app.post('/membership', async (c) => {
    const [, role, name] = /^(\d) (.+)$/.exec(await c.req.text()) ?? [];
    const seller = visitor(world);
    if (seller && role) {
      Object.assign(seller.record, {
        subscription_role: Number(role),
        subscription_role_name: name,
        subscribed: 'active',
      });
    }
    return c.body(null, 204);
  });

  app.get('/find-jobs', (c) => {
    const { purchases, jobs } = world.data;
    const seller = visitor(world)?.record;
    const offered = jobs.filter(
      ({ id, job_country_id }) =>
        job_country_id === seller?.country_id &&
        !purchases.some(({ seller_id, job_id }) => seller_id === seller?.seller_id && job_id === id),
    );
    return show(c, {
      title: 'Open jobs',
      // Only on this tier are jobs bought one by one.
      choices: (seller?.subscription_role === 3 ? offered : []).map(({ id, project_name }) => ({
        label: `Buy access to #${id} ${project_name}`,
        outcome: String(id),
        next: c.req.path,
      })),
    });
  });
  app.post('/find-jobs', async (c) => {
    const seller = visitor(world);
    const job_id = Number(await c.req.text());
    if (seller) {
      const { data } = world;
      data.purchases.push({ id: data.nextId(), seller_id: seller.record.seller_id, job_id });
    }
    return c.body(null, 204);
  });
  app.get('/orders-inquiries', simple('Your orders'));
  app.get('/orders-inquiries/:id{\\d+}', (c) =>
    show(c, {
      title: `Order #${c.req.param('id')}`,
      choices: [{ label: 'Buy access to this client', outcome: 'buy', next: c.req.path }],
    }),
  );
  app.post('/orders-inquiries/:id{\\d+}', (c) => {
    const order = world.data.orders.find(({ order_id }) => order_id === Number(c.req.param('id')));
    if (order) order.purchased = 'true';
    return c.body(null, 204);
  });
  return app;
}

/** The public web site, as far as the app shows its pages. */
export function publicSite() {
  const app = new Hono<Env>();
  const pages: Record<string, string> = {
    '/stripe-return': 'Back from your payout account',
    '/stripe-refresh': 'Your payout account needs a new link',
    '/artist-terms': 'Artist Terms & Conditions',
    '/terms': 'Terms & Conditions',
    '/privacy': 'Privacy Policy',
    '/conv-policy': 'Conversation Policy',
    '/artist-signup': 'Become an artist',
    '/artist/artist-for-hire/:id': 'An artist’s public profile',
    '/artist/artist-for-hire/:id/instagram': 'An artist’s Instagram pictures',
    '/art/:title/:id/:seller': 'An artwork',
  };
  for (const [path, title] of Object.entries(pages))
    app.get(path, (c) => show(c, { title, text: c.req.path }));
  return app;
}
