import type { Page } from '@playwright/test';

import { comeBack, enter, expect, holdBack, test, type Market } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).last();

interface Form {
  email?: string;
  open: (page: Page, market: Market) => Promise<unknown>;
  label: string;
  save?: (page: Page) => Promise<unknown>;
  /** By which it is written. */
  path: string;
  stored: (market: Market) => Promise<unknown>;
}

const artist = 'muralist@quellary.test';
const all = 'allrounder@quellary.test';

const cell = (table: string, id: number, column: string) => async (market: Market) =>
  (await market.rows(table)).find((row) => row.id === id)![column];

async function openForm(page: Page, name: string) {
  await page.goto('/edit-profile');
  await button(page, name).click();
}

const forms: Record<string, Form> = {
  'the price of an artwork': {
    async open(page, market) {
      await market.link('quellary://portfolio');
      await page.getByRole('button', { name: 'Canvas Art & Painting' }).click();
      await button(page, 'Edit artwork').click();
    },
    label: 'Price',
    path: 'update_portfolio_images',
    stored: cell('artworks', 2009, 'price'),
  },
  'the price of a workshop': {
    email: all,
    async open(page) {
      await openForm(page, 'Workshop');
      await button(page, 'Edit Paint your street').click();
    },
    label: 'Price',
    path: 'update_pricing/*',
    stored: cell('pricing', 635, 'price'),
  },
  'the price of a package': {
    email: all,
    open: (page) => openForm(page, 'Make Up & Hair'),
    label: 'Your Price, Makeup Only',
    path: 'pricing',
    stored: cell('pricing', 632, 'price'),
  },
  'an announcement': {
    async open(page, market) {
      const vacation = { is_profile_active: 0, profile_reactive_date: '2099-03-20 00:00:00' };
      await market.patchSeller(artist, { ...vacation, announcement: 'Back soon' });
      await comeBack(page);
      await page.getByRole('tab', { name: 'More' }).click();
      await button(page, 'Settings').click();
      await button(page, 'Vacation Mode').click();
    },
    label: 'Announcement',
    save: (page) => button(page, 'Save Changes').click(),
    path: 'update_seller_details_common_service/*',
    stored: async (market) => (await market.patchSeller(artist, {})).announcement,
  },
  'a text of the link page': {
    open: (_, market) => market.link('quellary://stallwick'),
    label: 'Bio',
    save: (page) => field(page, 'Bio').blur(),
    path: 'update_linkvale_link/*',
    stored: cell('links', 701, 'bio'),
  },
  'the handle of the link page': {
    async open(page, market) {
      await market.link('quellary://stallwick');
      await button(page, 'Edit').click();
    },
    label: 'Your handle',
    path: 'update_linkvale_slug/',
    stored: cell('links', 701, 'slug'),
  },
};

const save = (page: Page) => button(page, 'Save').click();
const refusal = { status: 422, json: { success: false, message: 'Not now' } };

for (const [name, form] of Object.entries(forms)) {
  for (const end of ['is refused', 'arrives unheard', 'arrives late']) {
    test(`a mistake in ${name} that ${end} and is put back stays away`, async ({ page, market }) => {
      const { email = artist, label, path } = form;
      const now = async () => String(await form.stored(market));
      const told = async () => (await market.notices()).length;
      const press = () => (form.save ?? save)(page);
      await enter(page, email);
      await form.open(page, market);
      const before = await now();
      await expect(field(page, label)).toHaveValue(before);

      const toldBefore = await told();
      let arrive = async () => {};
      if (end === 'is refused')
        await page.route(`**/${path}`, (route) => route.fulfill(refusal), { times: 1 });
      else ({ arrive } = await holdBack(page, path, true));
      await field(page, label).fill('12');
      await press();
      await expect.poll(told).toBeGreaterThan(toldBefore);
      if (end === 'arrives unheard') await arrive();
      await field(page, label).fill(before);
      await press();
      // By then whatever doesn't wait for the first one has overtaken it.
      await page.waitForTimeout(1000);
      if (end === 'arrives late') await arrive();
      await expect.poll(now).toBe(before);
    });
  }
}
