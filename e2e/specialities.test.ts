/*
 * Drives the edit-profile forms in a browser and compares three things: the alert shown, the
 * requests sent and the rows left in the market. A test may first patch the seller or a pricing
 * row, then opens one category's form, changes ticks, radios or amounts, and saves. Faults have to
 * be set before the click whose request they should hit. Requests pile up over a whole test, so
 * later checks poll, slice or compare with an earlier reading.
 */
import type { Page } from '@playwright/test';

import { enter, expect, test, type Market } from './app';

/**
 * Exact, because a name otherwise matches as a substring: 'Bridal' would find 'Non Bridal' too.
 */
const tick = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
const save = (page: Page) => page.getByRole('button', { name: 'Save', exact: true });

/**
 * `name` is the category's button on the profile page. What the form should start from has to be
 * patched before this is called.
 */
async function openForm(page: Page, email: string, name: string) {
  await enter(page, email);
  await page.goto('/edit-profile');
  await page.getByRole('button', { name, exact: true }).click();
}

/**
 * Gives the bodies of all updateSellerData requests of the test so far, not just those of the last
 * save.
 */
const sent = async (market: Market) =>
  (await market.requests('updateSellerData')).map(({ body }) => body as object);

test('a photographer tells the type of each speciality, and it is there again tomorrow', async ({
  page,
  market,
}) => {
  // 5 and 300 belong to other categories, as does tag 2.
  await market.patchSeller('photographer@quellary.test', { sub_category_id: '5,101,300', tag_id: '204,2' });
  // Tag 204 is what ticks Headshot here, since 2 is foreign. Headshot is shown only while Portrait
  // is ticked.
  await openForm(page, 'photographer@quellary.test', 'Photographer');
  await expect(tick(page, 'Headshot')).toBeChecked();
  await tick(page, 'Portrait').click();
  await expect(tick(page, 'Headshot')).toBeHidden();
  await tick(page, 'Event').click();
  await save(page).click();
  // Event is ticked without a type, so the save is refused before anything is sent. The `s` flag
  // lets `.*` run over line breaks in the alert.
  await expect(page.getByRole('alert')).toHaveText(/Please select Preferred Specialty Type.*mandatory/s);
  await expect(
    page.getByText('Please Select your preferred Event photography type.', { exact: true }),
  ).toBeVisible();
  expect(await sent(market)).toEqual([]);

  await page.getByRole('group', { name: 'Event' }).getByText('Conference').click();
  await page.getByRole('radio', { name: 'No', exact: true }).first().click();
  await save(page).click();
  await expect(page.getByRole('alert')).toContainText('Photographer Details Updated Successfully');
  // From '5,101,300', unticking Portrait takes out 101 and Event puts in 102, while the foreign 5
  // and 300 stay. Tags are only added to: 204 remains although Portrait is off, and Conference
  // appends 205.
  expect(await sent(market)).toEqual([
    { type: 'seller_questions', photography_studio_set_up: 0 },
    { type: 'seller_details', sub_category_id: '5,102,300', tag_id: '204,2,205' },
  ]);

  // Loading the page again makes the form fill from what was stored, not from what was left in
  // memory.
  await page.goto('/edit-profile');
  await page.getByRole('button', { name: 'Photographer', exact: true }).click();
  await expect(tick(page, 'Conference')).toBeChecked();
  await expect(page.getByRole('radio', { name: 'No', exact: true }).first()).toBeChecked();
});

test('a package gets one price, whatever becomes of the answer', async ({ page, market }) => {
  // Rows with an id of 700 or more show `false` in its place, so a newly added row can be expected
  // without knowing its id.
  const priced = async () =>
    (await market.rows('pricing'))
      .filter(({ seller_id, category_id, title }) => seller_id === 108 && category_id === 48 && title)
      .map(({ id, sub_category_id, title, price }) => [id < 700 && id, sub_category_id, title, price]);
  await openForm(page, 'allrounder@quellary.test', 'Make Up & Hair');
  const table = page.getByRole('group', { name: 'Non Bridal' });
  const price = (name: string) => table.getByRole('textbox', { name: `Your Price, ${name}`, exact: true });
  await price('Makeup Only').fill('a lot');
  await save(page).click();
  await expect(page.getByRole('alert')).toContainText('Please enter an amount');
  expect(await market.requests('insertMultipleSellerPricing')).toEqual([]);
  await price('Makeup Only').fill('1234');
  // The amount shown beside the price is a fifth higher: 1234 × 1.2 = 1,480.80.
  await expect(table.getByText('$1,480.80')).toBeVisible();
  await price('Hair Up').fill('');
  // Typed and emptied again, with no row stored before: this must not leave a row behind.
  await price('Hair Down').fill('70');
  await price('Hair Down').fill('');
  // An amount typed under a speciality that is then unticked must not be stored: row 632 keeps its
  // 250.
  await page.getByRole('group', { name: 'Bridal', exact: true }).getByRole('textbox').first().fill('999');
  await tick(page, 'Bridal').click();

  // The insert's answer gets lost, so the app can't tell from it whether the price was stored.
  // Adding it blindly again would show up below as a second 'Makeup Only' row for 26.
  await market.fault({ operation: 'insertMultipleSellerPricing', times: 1, drop: 'answer' });
  await save(page).click();
  await expect(page.getByRole('alert')).toContainText('Make Up & Hair Details Updated Successfully');
  // An emptied price keeps its row with '' as the price; the row isn't removed. Unticking Bridal
  // takes 27 out of the seller's list but leaves its pricing row.
  const stored = [
    [631, 26, 'Hair Up', ''],
    [632, 27, 'Makeup Only', 250],
    [false, 26, 'Makeup Only', '1234'],
  ];
  expect(await priced()).toEqual(stored);
  expect(await sent(market)).toEqual([{ type: 'seller_details', sub_category_id: '26,55,56,60,65,71,101' }]);

  await price('Makeup Only').fill('1300');
  await save(page).click();
  // Polled, as the click returns before the save is through. The new price has to replace 1234 in
  // the same row, not stand beside it.
  await expect.poll(priced).toEqual([...stored.slice(0, 2), [false, 26, 'Makeup Only', '1300']]);
  expect(await market.requests('addSellerPricing')).toEqual([]);

  // What was only typed would be dropped: it holds the save.
  const studio = page.getByRole('textbox', { name: 'What is your studio location?' });
  await studio.fill('Somewhere');
  // Earlier saves are in this list already, so the refused one is judged by the list not growing.
  const before = await sent(market);
  await save(page).click();
  await expect(page.getByRole('alert')).toContainText('Please select a location from the drop-down');
  expect(await sent(market)).toEqual(before);

  // Only the line is stored: nobody asks where that is.
  await page.route('**/details/json*', (route) => route.abort());
  await studio.fill('Byron B');
  await page.getByRole('button', { name: /^Byron Bay/ }).click();
  await save(page).click();
  await expect
    .poll(async () => (await sent(market)).at(-1))
    .toEqual({ type: 'seller_questions', makeup_artists_studio_addess: 'Byron Bay NSW, Australia' });
});

test('a videographer’s first amount is added once, and the rest is saved around a refusal', async ({
  page,
  market,
}) => {
  const own = ({ seller_id, category_id, is_deleted }: Record<string, unknown>) =>
    seller_id === 108 && category_id === 50 && !is_deleted;
  // The stored amount is marked deleted before the form opens, so the form starts without one and
  // the save has to add a row.
  const [row] = (await market.rows('pricing')).filter(own);
  await market.patchRow('pricing', row.id, { is_deleted: 1 });
  await openForm(page, 'allrounder@quellary.test', 'Videographer');
  const amount = page.getByRole('textbox', { name: /minimum amount/ });
  const years = page.getByRole('textbox', { name: /How many years/ });
  await save(page).click();
  await expect(page.getByRole('alert')).toContainText('All Fields are mandatory');

  await amount.fill('400');
  await years.fill('12');
  await tick(page, 'Commercials').click();
  // Two troubles in one save: the new amount's answer is lost, and an updateSellerData request is
  // refused with 422. The refusal must not keep the other updateSellerData request from going out,
  // hence two sent.
  await market.fault({ operation: 'addSellerPricing', drop: 'answer' });
  await market.fault({
    operation: 'updateSellerData',
    status: 422,
    body: { success: false, message: 'Not now' },
  });
  await save(page).click();
  await expect(page.getByRole('alert')).toContainText('Not now');
  expect(await sent(market)).toHaveLength(2);
  await expect(tick(page, 'Commercials')).toBeChecked();

  await amount.fill('450');
  await save(page).click();
  await expect(page.getByRole('alert')).toContainText('Videographer Details Updated Successfully');
  // Three requests in all: two from the first save and one from the second. The years got through
  // the first time and aren't sent again; only the list with 66 for Commercials is.
  expect((await sent(market)).slice(1)).toEqual([
    { type: 'seller_questions', videographer_experience: '12' },
    { type: 'seller_details', sub_category_id: '26,27,55,56,60,65,66,71,101' },
  ]);
  // A single row, now at 450: the second save found the 400 that was added without an answer and
  // changed it.
  expect((await market.rows('pricing')).filter(own).map(({ price }) => price)).toEqual(['450']);
});

test('a save leaves alone what was changed elsewhere since the form was filled', async ({ page, market }) => {
  const email = 'allrounder@quellary.test';
  await enter(page, email);
  await page.goto('/edit-profile');
  // The profile has to be loaded before the patch, so that the app holds the old values when they
  // change elsewhere.
  await expect(page.getByRole('button', { name: 'Sculpture', exact: true })).toBeVisible();
  await market.patchSeller(email, { sculpture_experience: '22', sculpture_material: 'Bronze,Wood,Glass' });
  // The seller's details come 1.5 seconds late and the price takes 2.5, so newer details can
  // arrive while the form is being filled or saved.
  await market.fault({ operation: 'getSellerDetails', delayMs: 1500 });
  await market.fault({ operation: 'updateSellerPricing', delayMs: 2500 });
  await page.getByRole('button', { name: 'Sculpture', exact: true }).click();
  await page.getByRole('textbox', { name: /minimum amount/ }).fill('999');
  await page.getByRole('radio', { name: 'No', exact: true }).click();
  await save(page).click();
  await expect(page.getByRole('alert')).toContainText('Sculpture Details Updated Successfully');
  // Only the answer that was touched is sent. Sending the whole form would put the old years and
  // materials back over the patched ones.
  expect(await sent(market)).toEqual([{ type: 'seller_questions', sculpture_shipping: 'No' }]);
  await expect(page.getByRole('textbox', { name: /How many years/ })).toHaveValue('22');
});

test('a form opened anew while it still saves adds to that, and doubles nothing', async ({
  page,
  market,
}) => {
  const own = ({ seller_id, category_id, is_deleted }: Record<string, unknown>) =>
    seller_id === 108 && category_id === 44 && !is_deleted;
  const [row] = (await market.rows('pricing')).filter(own);
  await market.patchRow('pricing', row.id, { is_deleted: 1 });
  await openForm(page, 'allrounder@quellary.test', 'Tattoo Artists');
  // Keeps the first save under way while the test goes back, opens the form again and saves a
  // second time.
  await market.fault({ operation: 'addSellerPricing', delayMs: 2500 });
  const amount = page.getByRole('textbox', { name: /minimum amount/ });
  await amount.fill('300');
  await tick(page, 'Japanese').click();
  await save(page).click();
  await page.goBack();
  await page.getByRole('button', { name: 'Tattoo Artists', exact: true }).click();
  await amount.fill('310');
  await tick(page, 'Fine Line').click();
  await save(page).click();
  await expect.poll(() => sent(market)).toHaveLength(2);
  // The second list holds 61 from the first save as well as its own 62. Built on the profile from
  // before, it would drop 61.
  const [first, second] = ['26,27,55,56,60,61,65,71,101', '26,27,55,56,60,61,62,65,71,101'];
  expect(await sent(market)).toMatchObject([{ sub_category_id: first }, { sub_category_id: second }]);
  // The rows are read once, without polling, so the price has to be written by the time the second
  // updateSellerData arrives. One row at 310 means the second save changed the row of the first.
  expect((await market.rows('pricing')).filter(own).map(({ price }) => price)).toEqual(['310']);
});
