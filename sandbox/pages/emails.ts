import { Hono } from 'hono';

import type { Env } from '../app';
import type { World } from '../world';

import { show } from './page';

/** The e-mail service's own page, where sellers agree to get the e-mails about their projects. */
export function emails(world: World) {
  const app = new Hono<Env>();
  app.get('/contact/subscribe', (c) =>
    show(c, {
      title: 'Subscribe to e-mails',
      text: `You will get e-mails about conversations, payments and reviews.`,
      choices: [{ label: 'Subscribe', outcome: 'subscribe', next: '/services/emails/contact/done' }],
    }),
  );
  app.post('/contact/subscribe', (c) => {
    const { accounts, lastSeller } = world.data;
    const seller = accounts.find(({ record }) => record.seller_id === lastSeller);
    if (seller) seller.projectEmails = true;
    return c.body(null, 204);
  });
  app.get('/contact/done', (c) => show(c, { title: 'You are subscribed' }));
  return app;
}
