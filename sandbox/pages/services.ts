import { Hono, type Context } from 'hono';

import type { Env } from '../app';
import { stamp } from '../clock';
import { spoil } from '../spoil';
import type { World } from '../world';

import { clientPage } from './client';
import { documentViewer } from './documentViewer';
import { emails } from './emails';
import { linkPage } from './linkPage';
import { show } from './page';
import { places } from './places';
import { rates } from './rates';

/** The pages and services of others that the app opens or asks. */
export function services(world: World) {
  const app = new Hono<Env>();
  const sellerOf = (c: Context<Env>) =>
    world.data.accounts.find(({ record }) => String(record.seller_id) === c.req.param('seller'));

  app.get('/payout-account/:seller', (c) =>
    show(c, {
      title: 'Your payout account',
      text: 'Here a seller would give their bank details and prove who they are.',
      choices: [
        { label: 'Everything is given', outcome: 'complete', next: '/seller/stripe-return' },
        { label: 'A document is missing', outcome: 'restricted', next: '/seller/stripe-return' },
        { label: 'Leave it for later', next: '/seller/stripe-return' },
        { label: 'The link has expired', next: '/seller/stripe-refresh' },
      ],
    }),
  );
  const settle = async (c: Context<Env>) => {
    const seller = sellerOf(c);
    if (!seller) return c.notFound();
    const complete = (await c.req.text()) === 'complete';
    seller.payout = { charges_enabled: complete, details_submitted: true, payouts_enabled: complete };
    seller.record.stripe_details_submitted = 1;
    seller.record.stripe_connect_date = stamp(world.clock.now());
    return c.body(null, 204);
  };
  app.post('/payout-account/:seller', settle);

  app.get('/payout-dashboard/:seller', (c) =>
    show(c, {
      title: 'Payout dashboard',
      text: sellerOf(c)?.payout.payouts_enabled
        ? 'Payouts are on.'
        : 'Payouts are off until the missing document is here.',
      choices: [{ label: 'Give the missing document', outcome: 'complete', next: c.req.path }],
    }),
  );
  app.post('/payout-dashboard/:seller', settle);

  app.get('/checkout/:seller/:kind/:id', (c) => {
    const about = `${c.req.param('kind')}=${c.req.param('id')}`;
    return show(c, {
      title: 'Access to one client',
      text: `This opens ${c.req.param('kind')} #${c.req.param('id')} to you.`,
      choices: [
        { label: 'Pay', outcome: 'paid', next: `/seller/payg_payment_success?${about}` },
        { label: 'The card is declined', next: `/seller/payg_payment_cancel?${about}` },
      ],
    });
  });
  app.post('/checkout/:seller/:kind/:id', (c) => {
    const { data } = world;
    const id = Number(c.req.param('id'));
    if (c.req.param('kind') === 'order') {
      const order = data.orders.find(({ order_id }) => order_id === id);
      if (order) order.purchased = 'true';
    } else {
      data.purchases.push({ id: data.nextId(), seller_id: Number(c.req.param('seller')), job_id: id });
    }
    return c.body(null, 204);
  });

  app.get('/billing/:seller', (c) =>
    show(c, {
      title: 'Your membership payments',
      text: 'Here a seller would see past payments and change the card.',
      choices: [
        { label: 'Back to Quellary', next: '/seller/settings' },
        { label: 'Change the card', next: `/services/card/${c.req.param('seller')}` },
        { label: 'End the membership', outcome: 'end', next: '/seller/settings' },
      ],
    }),
  );
  app.post('/billing/:seller', (c) => {
    const seller = sellerOf(c);
    if (seller)
      Object.assign(seller.record, {
        subscription_role: null,
        subscription_role_name: null,
        subscribed: 'canceled',
      });
    return c.body(null, 204);
  });

  app.get('/card/:seller', (c) =>
    show(c, {
      title: 'Your card',
      choices: [
        { label: 'Save a card', outcome: 'save', next: `/services/billing/${c.req.param('seller')}` },
        { label: 'Remove the card', outcome: 'remove', next: `/services/billing/${c.req.param('seller')}` },
      ],
    }),
  );
  app.post('/card/:seller', async (c) => {
    const seller = sellerOf(c);
    const saved = (await c.req.text()) === 'save';
    if (seller)
      seller.record.credit_card_customer_id = saved ? `cus_sandbox_${seller.record.seller_id}` : null;
    return c.body(null, 204);
  });

  app.get('/instagram/oauth/authorize', (c) => {
    const back = c.req.query('redirect_uri') ?? '/seller/instagram';
    return show(c, {
      title: 'Connect Instagram',
      text: 'Quellary asks for your profile and pictures.',
      choices: [
        { label: 'Allow', next: `${back}?code=sandbox&state=${c.req.query('state') ?? ''}#_` },
        { label: 'Refuse', next: '/services/instagram/accounts/manage_access' },
      ],
    });
  });
  app.get('/instagram/accounts/manage_access', (c) => show(c, { title: 'Apps and websites' }));

  // These two can be spoilt like operations, under their own names.
  for (const name of ['rates', 'places']) {
    app.use(`/${name}/*`, async (c, next) => (await spoil(world, c, name)) ?? next());
  }
  app.get('/rates/:currency', (c) => {
    const known = rates(c.req.param('currency'));
    return known ? c.json(known) : c.json({ result: 'error', 'error-type': 'unsupported-code' }, 404);
  });
  app.route('/client', clientPage(world));
  app.route('/places', places());
  app.route('/document-viewer', documentViewer());
  app.get('/help/*', (c) =>
    show(c, { title: 'Help', text: `This is the help page ${c.req.path.split('/').pop()}.` }),
  );
  app.get('/tutorial', (c) =>
    show(c, { title: 'How the Quellary Platform works', text: 'Here the tutorial video would play.' }),
  );
  app.get('/map', (c) => show(c, { title: 'Map', text: c.req.query('q') }));
  app.get('/calendar', (c) => {
    const { text, dates, details, location } = c.req.query();
    return show(c, { title: text, text: [dates, details, location].filter(Boolean).join('\n') });
  });
  app.get('/carrier/fedextrack/', (c) =>
    show(c, { title: 'The carrier', text: `This is parcel ${c.req.query('trknbr')}.` }),
  );
  app.get('/survey/*', (c) =>
    show(c, { title: 'Your opinion', text: 'Thank you for telling us what you think.' }),
  );
  app.route('/emails', emails(world));
  app.get('/social/:network', (c) =>
    show(c, { title: 'Quellary', text: `This is our page on ${c.req.param('network')}.` }),
  );
  app.route('/link-page', linkPage(world));
  return app;
}
