import type { Page } from '@playwright/test';

import { png } from '../sandbox/files/png';

import { comeBack, delayArrival, enter, expect, holdBack, test, type Market } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const notice = (page: Page, text: string) => expect(page.getByText(text)).toBeVisible();

async function openEditor(page: Page, market: Market, email: string) {
  await enter(page, email);
  await market.link('quellary://stallwick');
}

async function addLink(page: Page, title: string, link: string) {
  await page.getByPlaceholder('Title', { exact: true }).fill(title);
  await page.getByPlaceholder('Link', { exact: true }).fill(link);
  await button(page, 'Add Link').click();
}

test('a link page is claimed, filled, sorted and coloured, and visitors see it so', async ({
  page,
  market,
}) => {
  await openEditor(page, market, 'newcomer@quellary.test');
  const handle = page.getByLabel('Your handle');
  await handle.fill('Mara');
  await button(page, 'Submit').click();
  await notice(page, 'This username is already taken, please try other username!');
  await handle.fill('Nina');
  await market.fault({ operation: 'updateLinkvaleSlug', drop: 'answer' });
  await button(page, 'Submit').click();
  await notice(page, 'Your personal link is created successfully!');

  await addLink(page, 'My film', 'My film on Youtu.be');
  await notice(page, 'Please enter a valid link!');
  await addLink(page, 'My film', 'Youtu.be/dQw4w9?t=1 ');
  await expect(page.getByText('Link: youtu.be/dQw4w9?t=1')).toBeVisible();
  await page.getByPlaceholder('Heading').fill('Watch');
  await button(page, 'Add Heading').click();
  await button(page, 'Add Link').click();
  await addLink(page, 'Not yet', 'example.com');
  await page.getByRole('switch', { name: 'Show Not yet' }).click();
  await expect(page.getByRole('switch', { name: 'Show Not yet' })).not.toBeChecked();

  const grip = page.getByLabel('Move Watch');
  // Notices stand at the foot of the screen for a while.
  await grip.evaluate((row) => row.scrollIntoView({ block: 'center' }));
  const from = (await grip.boundingBox())!;
  const to = (await page.getByLabel('Move My film').boundingBox())!;
  await page.mouse.move(from.x + 20, from.y + 60);
  await page.mouse.down();
  await page.waitForTimeout(400);
  await page.mouse.move(to.x + 20, to.y + 40, { steps: 10 });
  // No hand lets go in the very moment in which it arrives.
  await page.waitForTimeout(400);
  await page.mouse.up();
  await expect(page.getByLabel(/^Move /)).toHaveCount(3);
  await expect.poll(async () => (await market.requests('updateLinkvaleLinkSequence')).length).toBe(1);

  await page.getByRole('tab', { name: 'Appearence' }).click();
  // A colour may be chosen while the background is still being saved.
  await market.fault({ operation: 'updateLinkvaleLink', delayMs: 1500 });
  await page.getByRole('radio', { name: 'Gradient Up' }).click();
  await button(page, 'Font Color of the buttons').click();
  const picker = page.getByRole('dialog', { name: 'Choose a color' });
  const panel = (await picker.getByRole('slider').first().boundingBox())!;
  await page.mouse.click(panel.x + panel.width - 2, panel.y + 2);
  const { isSent, arrive } = await holdBack(page, 'update_linkvale_link/*');
  await button(page, 'Save').click();
  await isSent;
  // Another colour would come too late.
  await page.mouse.click(panel.x + 2, panel.y + 2);
  await arrive();
  await expect(picker).toBeHidden();
  const swatch = button(page, 'Font Color of the buttons');
  await expect(swatch).toHaveCSS('background-color', /^rgb\(25\d, \d, \d\)$/);

  await button(page, 'Preview your Stallwick').click();
  const visited = page.frameLocator('iframe');
  await expect(visited.locator('h2, main > a')).toHaveText(['Watch', 'My film']);
  const film = visited.getByRole('link', { name: 'My film' });
  await expect(film).toHaveAttribute('href', 'https://youtu.be/dQw4w9?t=1');
  await expect(film).toHaveCSS('color', /^rgb\(25\d, \d, \d\)$/);
  await expect(visited.locator('body')).toHaveCSS('background-image', /linear-gradient/);
});

test('in a bad minute nobody is offered another handle for a page that is there, nor gives it one', async ({
  page,
  market,
}) => {
  const broken = {
    operation: 'getLinkvaleLink',
    body: { success: false, message: 'Something went wrong' },
    times: 2,
  };
  const claim = page.getByText('Claim your handle now');
  const handle = page.getByLabel('Your handle');
  await enter(page, 'newcomer@quellary.test');
  await market.fault(broken);
  await market.link('quellary://stallwick');
  await button(page, 'Try again').click();
  await expect.poll(async () => (await market.requests('getLinkvaleLink')).length).toBe(2);
  await expect(claim).toBeHidden();
  await button(page, 'Try again').click();
  await expect(claim).toBeVisible();

  await handle.fill('Nina');
  await market.fault(broken);
  await button(page, 'Submit').click();
  await notice(page, 'Some error has occurred, please try again');
  await expect.poll(async () => (await market.requests('getLinkvaleLink')).length).toBe(5);

  // On another device it goes well.
  await market.addRow('links', { seller_id: 103, type: 'account', sequence_id: 0, slug: 'nina-draws' });
  await button(page, 'Submit').click();
  await notice(page, 'You already have a link page. It keeps its handle.');
  await expect(handle).toHaveValue('nina-draws');
  await expect(button(page, 'Edit')).toBeVisible();
  expect(await market.requests('updateLinkvaleSlug')).toEqual([]);
});

test('a bad line takes nothing away that was typed or saved', async ({ page, market }) => {
  await openEditor(page, market, 'muralist@quellary.test');
  await button(page, 'Edit Bakery at Dawn').click();
  await page.getByLabel('New title').fill('Bakery');
  await button(page, 'Add Link').click();

  // Another change is accepted meanwhile, then one of which nothing is heard.
  await page.getByLabel('Bio').fill('Walls only');
  await page.getByLabel('Profile Name').fill('Mara L');
  await market.fault({ operation: 'addLinkvaleLink', drop: 'answer' });
  await addLink(page, 'Shop', 'example.com/Shop');
  await expect(page.getByText('Link: example.com/Shop')).toBeVisible();
  await expect(page.getByLabel('New title')).toHaveValue('Bakery');

  await market.fault({ operation: 'updateLinkvaleLink', body: { success: false } });
  await button(page, 'Save Bakery at Dawn').click();
  await notice(page, 'Some error has occurred, please try again');
  await button(page, 'Save Bakery at Dawn').click();
  await expect(page.getByText('Title: Bakery')).toBeVisible();

  // A handle that is cleared keeps its field until that is saved.
  const instagram = page.getByLabel('Instagram');
  await instagram.fill('');
  await expect(instagram).toBeVisible();
  await instagram.blur();
  await expect(instagram).toBeHidden();

  // A phone may end the app while another one is open: its fields are never left.
  await page.getByLabel('Bio').fill('Walls and ceilings');
  await comeBack(page);
  const bios = async () => (await market.rows('links')).map(({ bio }) => bio);
  await expect.poll(bios).toContain('Walls and ceilings');

  const links = (await market.rows('links')).filter(({ seller_id }) => seller_id === 101);
  expect(links.map(({ title, bio, instagram: handle }) => title ?? [bio, handle])).toEqual([
    ['Walls and ceilings', ''],
    'My walls',
    'Bakery',
    'Shop',
  ]);
});

test('a picture shows in a page that was opened again while it was on its way', async ({ page, market }) => {
  await openEditor(page, market, 'muralist@quellary.test');
  const choosing = page.waitForEvent('filechooser');
  await button(page, 'Add Profile').click();
  await button(page, 'Pick From Gallery').click();
  await market.fault({ operation: 'updateLinkvaleLink', delayMs: 5000 });
  await (
    await choosing
  ).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: png(60, 40, () => [9, 9, 9]) });
  await expect(button(page, 'Change Profile')).toBeVisible();
  await button(page, 'Back').click();
  await market.link('quellary://stallwick');
  await expect(button(page, 'Add Profile')).toBeVisible();
  await expect(button(page, 'Change Profile')).toBeVisible();
});

test('words about the seller that couldn’t be saved wait until they have been in their field', async ({
  page,
  market,
}) => {
  await openEditor(page, market, 'muralist@quellary.test');
  const bio = page.getByLabel('Bio');
  const stored = async () => (await market.rows('links')).find(({ id }) => id === 701)?.bio;
  const sent = async () => (await market.requests('updateLinkvaleLink')).length;
  async function openAgain() {
    await button(page, 'Back').click();
    await expect(bio).toBeHidden();
    await market.link('quellary://stallwick');
  }

  await market.fault({ operation: 'updateLinkvaleLink', body: { success: false }, times: 2 });
  await bio.fill('Walls only');
  await bio.blur();
  await notice(page, 'Some error has occurred, please try again');
  await notice(page, 'This is not saved yet. Tap it to save it.');
  await button(page, 'Back').click();
  await expect.poll(sent).toBe(2);
  await market.patchRow('links', 701, { bio: 'From my tablet' });
  await market.link('quellary://stallwick');
  await expect(bio).toHaveValue('Walls only');
  await comeBack(page);
  await openAgain();
  await expect(bio).toHaveValue('Walls only');
  await notice(page, 'This was changed elsewhere meanwhile. Saving replaces it.');
  expect(await stored()).toBe('From my tablet');

  await bio.focus();
  await bio.blur();
  await expect(page.getByText('This was changed elsewhere')).toBeHidden();
  expect(await stored()).toBe('Walls only');

  // Whoever only looks into a field sends nothing old.
  await market.patchRow('links', 701, { bio: null });
  await bio.focus();
  await openAgain();
  await expect(bio).toHaveValue('');
  expect(await sent()).toBe(3);
});

test('what was begun for the page is there again, until it is saved or given up', async ({
  page,
  market,
}) => {
  await openEditor(page, market, 'muralist@quellary.test');
  const unsaved = page.getByText('Not saved yet');
  const title = page.getByPlaceholder('Title', { exact: true });
  await button(page, 'Edit').click();
  await page.getByLabel('Your handle').fill('mara-paints');
  await button(page, 'Edit Bakery at Dawn').click();
  await page.getByLabel('New title').fill('Bakery');
  await button(page, 'Add Link').click();
  await title.fill('My film');
  await button(page, 'Back').click();

  await market.link('quellary://stallwick');
  await expect(unsaved).toHaveCount(1);
  await button(page, 'Save').click();
  await notice(page, 'Your personal link is updated successfully!');
  await expect(unsaved).toHaveCount(0);
  await button(page, 'Edit Bakery at Dawn').click();
  await expect(page.getByLabel('New title')).toHaveValue('Bakery');
  await button(page, 'Save Bakery at Dawn').click();
  await expect(page.getByText('Title: Bakery')).toBeVisible();
  await button(page, 'Add Link').click();
  await expect(title).toHaveValue('My film');
  await button(page, 'Close').click();
  await button(page, 'Add Link').click();
  await expect(title).toHaveValue('');
  await expect(unsaved).toHaveCount(0);
});

test('a colour is given up by the cross of its picker, and a link that arrived unheard isn’t offered again', async ({
  page,
  market,
}) => {
  await openEditor(page, market, 'muralist@quellary.test');
  const style = async () => (await market.rows('links')).find(({ id }) => id === 701)?.custom_style;
  await page.getByRole('tab', { name: 'Appearence' }).click();
  await button(page, 'Font Color of the buttons').click();
  const panel = page.getByRole('dialog').getByRole('slider').first();
  const box = (await panel.boundingBox())!;
  await page.mouse.click(box.x + box.width - 2, box.y + 2);
  await page.waitForTimeout(300);
  await button(page, 'Close').click();
  await page.getByRole('radio', { name: 'Gradient Up' }).click();
  await expect.poll(style).toMatch(/gradient-up.*"button_font_hex":"#fff"/);

  await page.getByRole('tab', { name: 'Links' }).click();
  await button(page, 'Add Link').click();
  const { isSent, arrive } = await holdBack(page, 'add_linkvale_link/');
  await addLink(page, 'Shop', 'Example.com/Shop');
  await isSent;
  await comeBack(page);
  await page.goto('/');
  await arrive();
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  await market.link('quellary://stallwick');
  await expect(page.getByText('Link: example.com/Shop')).toBeVisible();
  await page.waitForTimeout(500);
  await button(page, 'Add Link').click();
  await page.waitForTimeout(500);
  await expect(page.getByPlaceholder('Title', { exact: true })).toHaveValue('');
});

test('what was changed on the web stays so when the page is sorted, written and coloured here', async ({
  page,
  market,
}) => {
  await openEditor(page, market, 'muralist@quellary.test');
  const change = (id: number, fields: object) => market.patchRow('links', id, fields);
  const row = async (id: number) => (await market.rows('links')).find((its) => its.id === id);
  await expect(page.getByText('Link: example.com/bakery')).toBeVisible();
  await change(703, { link: 'example.com/dawn', is_visible: 0 });
  await page.getByLabel('Move My walls').press('ArrowDown');
  await expect.poll(() => row(702)).toMatchObject({ sequence_id: 2 });
  expect(await row(703)).toMatchObject({ link: 'example.com/dawn', is_visible: 0, sequence_id: 1 });

  await button(page, 'Edit Bakery at Dawn').click();
  await page.getByLabel('New title').fill('Bakery');
  await change(703, { link: 'example.com/bread' });
  await button(page, 'Save Bakery at Dawn').click();
  await expect(page.getByText('Title: Bakery')).toBeVisible();
  expect(await row(703)).toMatchObject({ title: 'Bakery', link: 'example.com/bread' });

  await page.getByRole('tab', { name: 'Appearence' }).click();
  const background_hex = '#123456';
  await change(701, { custom_style: JSON.stringify([{ background_hex }]) });
  await page.getByRole('radio', { name: 'Gradient Up' }).click();
  await expect(button(page, 'Background Color of the page')).toHaveCSS('background-color', 'rgb(18, 52, 86)');
  await expect.poll(async () => (await row(701))?.custom_style).toMatch(/gradient-up.*#123456/);
});

test('a new order of the links that arrives late doesn’t bring an old address back', async ({
  page,
  market,
}) => {
  await openEditor(page, market, 'muralist@quellary.test');
  await expect(page.getByText('Link: example.com/bakery')).toBeVisible();
  await delayArrival(page, 'update_link_sequence/', 4000);
  await page.getByLabel('Move My walls').press('ArrowDown');
  await notice(page, 'Something went wrong, please try again!');
  await button(page, 'Edit Bakery at Dawn').click();
  await page.getByLabel('New link').fill('example.com/bread');
  await button(page, 'Save Bakery at Dawn').click();
  await expect(page.getByText('Link: example.com/bread')).toBeVisible();
  expect(await market.requests('updateLinkvaleLinkSequence')).toHaveLength(1);
  expect((await market.rows('links')).find(({ id }) => id === 703)).toMatchObject({
    link: 'example.com/bread',
    sequence_id: 1,
  });
});
