/** @jest-environment node */
import { operations } from '../src/core/api/operations';

import { createApp } from './app';
import { handlers } from './operations';
import { createWorld } from './world';

const world = createWorld('http://localhost:4000');
const app = createApp(world, { staging: false, appDir: 'dist/web' });

beforeEach(() => world.reset());

const json = { 'Content-Type': 'application/json' };

const control = (path: string, body: object, method = 'POST') =>
  app.request(`/sandbox/${path}`, { method, headers: json, body: JSON.stringify(body) });

const read = async (path: string) => (await app.request(`/sandbox/${path}`)).json();

interface Request {
  token?: string;
  body?: object;
  method?: string;
}

const api = (path: string, { token, body, method = body ? 'POST' : 'GET' }: Request = {}, base = 'seller') =>
  app.request(`/${base}/api/${path}`, {
    method,
    headers: { ...json, ...(token ? { Authorization: `Bearer ${token}` } : {}) },
    body: body && JSON.stringify(body),
  });

async function signIn(email = 'muralist@quellary.test', password = 'quellary') {
  return (await api('seller_login', { body: { email, password } })).json();
}

test('only a token that a sign-in gave opens an account, and only its own orders', async () => {
  const { token } = await signIn();
  expect((await signIn(undefined, 'wrong')).success).toBe(false);
  expect(await signIn('paused@quellary.test')).toMatchObject({ success: false, suspended: true });

  const statuses = [undefined, 'sandbox-', `${token}0`, token].map(async (each) => {
    return (await api('get_order_details/5001', { token: each })).status;
  });
  expect(await Promise.all(statuses)).toEqual([401, 401, 401, 200]);
  expect((await api('get_order_details/6001', { token })).status).toBe(404);
});

test('a new artist is asked nothing before the team has approved the profile', async () => {
  const email = 'new@quellary.test';
  const body = {
    FirstName: 'Mara',
    LastName: 'Lind',
    email,
    password: 'a',
    service_id: '32',
    profile_image: '',
  };
  await api('create_seller', { body }, 'public');
  const { token } = await signIn(email, 'a');
  const quiz = async (fields: object) => {
    await api('update_seller_data', { token, body: { type: 'seller_details', ...fields }, method: 'PUT' });
    return (await read(`sellers/${email}`)).quiz;
  };
  expect(await quiz({ description: 'Clay and stone.' })).toBe('');
  expect(await quiz({ cover_image: 'AAAA', id_proof_link: 'AAAA' })).toBe('start');
});

test('every operation of the app is answered', () => {
  expect(Object.keys(operations).filter((name) => !(name in handlers))).toEqual([]);
});

test('faults spoil as many replies as ordered, of their operation alone', async () => {
  const { token } = await signIn();
  await control('faults', { operation: 'getSellerDetails', times: 2, status: 503 });
  const status = async (path: string) => (await api(path, { token })).status;

  expect(await status('get-dashboard-kpi-count')).toBe(200);
  expect(await status('get_seller_details')).toBe(503);
  expect(await status('get_seller_details')).toBe(503);
  expect(await status('get_seller_details')).toBe(200);
});

test('a reset brings the data back, dated from the given clock, and forgets what happened', async () => {
  const { token } = await signIn();
  const message = {
    order_id: 5001,
    message: 'Hello',
    chat_img: '',
    message_from: 'S',
    sent_via: 'mobile_app',
  };
  await api('v2/create_message', { token, body: message });
  await control('sellers/muralist@quellary.test', { stripe_status: 'pending' }, 'PATCH');
  expect(await read('rows/messages?order_id=5001')).toHaveLength(2);

  await control('reset', { now: '2025-03-10T12:00:00' });
  expect(await read('rows/messages?order_id=5001')).toHaveLength(1);
  expect((await read('sellers/muralist@quellary.test')).stripe_status).toBe('completed');
  expect((await read('rows/orders?order_id=5001'))[0].created_date).toMatch(/^2025-03-10 11:/);
  expect(await read('journal')).toEqual([]);
});

test('the journal keeps no password and no card', async () => {
  const { token } = await signIn();
  const card = {
    number: '4242424242424242',
    exp_month: '10',
    exp_year: '2031',
    cvc: '987',
    name: 'Mara Lindqvist',
  };
  await api('save_card/', { token, body: card });
  const kept = JSON.stringify(await read('journal'));
  for (const secret of ['"quellary"', token, ...Object.values(card)]) expect(kept).not.toContain(secret);
});
