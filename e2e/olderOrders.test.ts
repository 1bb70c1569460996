/*
 * Drives the app in a browser through the quotes and invoices of a single order, while chosen
 * requests are lost, delayed or refused on the way. Every test enters the app and opens the
 * order's panel first, and counts on one quote being stored there already. The page is worked like
 * a user would, whereas `market` stands for the other side: it sets up failures, changes rows
 * directly and lists the rows and requests that came of it. A failure has to be set up before the
 * click that is to meet it. Exact row and request counts then show that a repeated attempt made
 * nothing twice.
 */
import type { Page } from '@playwright/test';

import { comeBack, enter, expect, holdBack, test, type Market } from './app';
import {
  addItem,
  button,
  expectSum,
  loseTrace,
  payInParts,
  refuseAndStore,
  share,
  type Paid,
} from './offerForm';

/** From before there were offers, and of a client abroad. */
const ORDER = 3104;

/**
 * The wait for the "More" tab comes first, so the order is opened only once the app is up, which
 * matters after a reload. `first()` is needed because a role locator that matches several tabs
 * would make the click throw.
 */
async function showPanel(page: Page, market: Market) {
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  await market.openOrder(ORDER);
  await page.getByRole('tab', { name: 'Invoice' }).first().click();
}

async function choose(page: Page, entry: string) {
  await button(page, 'More').click();
  await button(page, entry).click();
}

/**
 * Adds a further quote beside the stored one, so a save after this should leave two rows for the
 * order.
 */
async function addQuote(page: Page) {
  await button(page, 'Add Quote or Invoice').click();
  await button(page, 'Add Quote').click();
}

/**
 * The comparison is strict, so only rows whose `order_id` is the number itself count. Rows keep
 * the order in which `market.rows` gives them, which the tests that take the first or second row
 * rely on.
 */
const own = async (market: Market, table: string) =>
  (await market.rows(table)).filter(({ order_id }) => order_id === ORDER);

/**
 * Amounts are strings because they are compared with text on the page, so no rounding in the test
 * can hide a wrong cent. `registered` is the name of the radio button to choose.
 */
interface Deal extends Paid {
  registered: string;
  total: string;
  cut: string;
  payable: string;
}

/**
 * Both deals come from the same items, 60.20 + 30.10 + 10 = 100.30. Without GST, 2.01 is added for
 * 102.31; with it, 10.03 for 110.33. The cut is 22.07 either way, leaving 80.24 or 88.26. Halving
 * the total leaves an odd cent, which the second part carries: 51.15 + 51.16. The payouts halve
 * evenly.
 */
const deals: Record<string, Deal> = {
  'without GST registration': {
    registered: 'No',
    total: '102.31',
    cut: '22.07',
    payable: '80.24',
    parts: ['51.15', '51.16'],
    payouts: ['40.12', '40.12'],
  },
  'with GST registration': {
    registered: 'Yes',
    total: '110.33',
    cut: '22.07',
    payable: '88.26',
    parts: ['55.16', '55.17'],
    payouts: ['44.13', '44.13'],
  },
};

for (const [how, deal] of Object.entries(deals)) {
  test(`a quote becomes a paid invoice ${how}, to the cent`, async ({ page, market }) => {
    test.slow();
    await enter(page);
    await showPanel(page, market);
    // The stored quote has to go first: the new one is expected to be the order's only row and to
    // carry the number 1 again.
    await choose(page, 'Delete Quote');
    // Although the answer to the deletion is lost, the page has to report success.
    await market.fault({ operation: 'deleteQuote', drop: 'answer' });
    await button(page, 'Yes').click();
    await expect(page.getByText('Your Quote was deleted successfully')).toBeVisible();

    await button(page, 'Create Quote').click();
    // The comma is meant as a decimal sign. Unless it is read as 60.20, the totals further down
    // don't come out.
    await addItem(page, 'Sketches', '60,20');
    await addItem(page, 'Paint', '30.10');
    // Leaving for the chat and coming back must not cost the two items already written. The total
    // of all three, checked on the invoice, proves that they were kept.
    await page.getByRole('tab', { name: 'Chat' }).click();
    await page.getByRole('tab', { name: 'Invoice' }).click();
    await button(page, 'Create Quote').click();
    await addItem(page, 'Travel', '10');
    await page.getByRole('radio', { name: deal.registered }).click();
    await share(page, 'Deposit Required', '50%');
    await market.fault({ operation: 'saveQuote', drop: 'answer' });
    // The double click and the lost answer both tempt the app to save twice. The single row
    // expected after the edit shows that it didn't.
    await button(page, 'Save Quote').dblclick();
    await expect(page.getByText('Your quote was created and saved successfully.')).toBeVisible();

    await button(page, 'Edit').click();
    await page.getByLabel('To', { exact: true }).fill('Embassy');
    await loseTrace(market, 'editQuote', 'getQuoteFromDashboardOrder');
    await button(page, 'Save Quote').click();
    await expect(page.getByText('Some error has occurred, please try again')).toBeVisible();
    // The first save reached the store, but the app could not find that out. Saving again must
    // discover this instead of sending the change a second time, hence the single `editQuote`
    // request below.
    await button(page, 'Save Quote').click();
    await button(page, 'Edit').click();
    expect(await market.requests('editQuote')).toHaveLength(1);
    await expect(page.getByLabel('To', { exact: true })).toHaveValue('Embassy');
    await button(page, 'Cancel').click();
    // `toMatchObject` also compares the length of an array, so this fails on a second quote as
    // well as on a wrong recipient.
    expect(await own(market, 'quotes')).toMatchObject([{ quote_count: 1, quote_to: 'Embassy' }]);

    // The refusal applies to one request only, so the same choice made again attaches the paper.
    await market.fault({ operation: 'getQuoteUrl', body: { success: false, message: 'No paper yet' } });
    await choose(page, 'Attach Quote');
    await expect(page.getByText('No paper yet')).toBeVisible();
    await choose(page, 'Attach Quote');
    await expect(page.getByText(`quote_${ORDER}-1.pdf`)).toBeVisible();
    await page.getByRole('tab', { name: 'Invoice' }).click();

    await market.fault({ operation: 'saveInvoice', drop: 'answer' });
    await choose(page, 'Convert to Invoice');
    await expect(page.getByRole('heading', { name: `Invoice Id - ${ORDER}-1` })).toBeVisible();
    await expectSum(page, 'Less QLY Cut', deal.cut);
    await expectSum(page, 'Payable to Artist', deal.payable);
    await expectSum(page, 'Client Balance', deal.total);

    await payInParts(page, market, ORDER, deal);
    await button(page, 'More').click();
    await expect(button(page, 'View Invoice').last()).toBeVisible();
    await expect(button(page, 'Edit Invoice')).toBeHidden();
    // The answer to `saveInvoice` was lost, so this makes sure that the conversion wasn't carried
    // out twice.
    expect(await own(market, 'invoices')).toHaveLength(1);
    expect((await own(market, 'paymentRequests')).map(({ wish }) => wish)).toEqual(['release', 'pay']);
  });
}

test('what was written outlives everything but "Cancel", and is saved once', async ({ page, market }) => {
  test.slow();
  await enter(page);
  await showPanel(page, market);
  await choose(page, 'Edit Quote');
  await addItem(page, 'Ladder', '50');
  // A reload without saving: the draft has to survive it, while "Cancel" below throws it away and
  // brings back the saved items.
  await page.reload();
  await showPanel(page, market);
  await choose(page, 'Edit Quote');
  await expect(button(page, 'Edit Ladder')).toBeVisible();
  await button(page, 'Cancel').click();
  await choose(page, 'Edit Quote');
  await expect(button(page, 'Edit Painting')).toBeVisible();
  await expect(button(page, 'Edit Ladder')).toBeHidden();

  // Also what is written on after a save that has arrived without an answer.
  await addItem(page, 'Frame', '50');
  await share(page, 'Deposit Required', '50%');
  await loseTrace(market, 'editQuote', 'getQuoteFromDashboardOrder');
  await button(page, 'Save Quote').click();
  await expect(page.getByText('Some error has occurred, please try again')).toBeVisible();
  await addItem(page, 'Ladder', '50');
  await page.getByRole('tab', { name: 'Chat' }).click();
  await page.getByRole('tab', { name: 'Invoice' }).first().click();
  // A quote with unsaved changes can't be attached. The app opens the draft instead, still holding
  // the item that was added after the failed save.
  await choose(page, 'Attach Quote');
  await expect(page.getByText(/^This quote has changes that aren’t saved yet/)).toBeVisible();
  await expect(button(page, 'Edit Ladder')).toBeVisible();
  await button(page, 'Cancel').click();

  // The app ends before it hears of the next.
  await addQuote(page);
  await addItem(page, 'Ladder', '50');
  await share(page, 'Deposit Required', '50%');
  await market.fault({ operation: 'saveMultipleQuote', drop: 'answer' });
  // These also keep the app from learning through a fresh look at the order that its quote was
  // stored. They must be in place before the save.
  await market.fault({ operation: 'getQuoteFromDashboardOrder' });
  await market.fault({ operation: 'getQuoteFromDashboardOrder', delayMs: 5000 });
  await button(page, 'Save Quote').click();
  // Reloading before the row exists could cut off the save itself. Waiting for it ensures that
  // only the news of it is lost.
  await expect.poll(() => own(market, 'quotes')).toHaveLength(2);
  await page.reload();
  await showPanel(page, market);
  await addQuote(page);
  // Number 3 with an empty form means that the draft was recognised as the stored quote 2. Had it
  // been offered again, saving would have made a duplicate.
  await expect(page.getByRole('heading', { name: `Quote ID: ${ORDER}-3` })).toBeVisible();
  await expect(button(page, 'Edit Ladder')).toBeHidden();
});

test('a quote that was stored and refused all the same isn’t made again', async ({ page, market }) => {
  const refusal = { message: 'Invalid recipient address' };
  await enter(page);
  await showPanel(page, market);
  await addQuote(page);
  await addItem(page, 'Ladder', '50');
  await share(page, 'Deposit Required', '50%');
  await refuseAndStore(page, 'insert_multiple_quote_data', refusal);
  await button(page, 'Save Quote').click();
  await expect(page.getByText(refusal.message)).toBeVisible();
  await button(page, 'Save Quote').click();
  await expect(page.getByText('Your quote was created and saved successfully.')).toBeVisible();
  // One row is the quote that was there from the start, the other the new one. A third would mean
  // that the second save had stored it again.
  expect(await own(market, 'quotes')).toHaveLength(2);
});

test('a quote that was left unsaved says what the saved one comes to, and gives way to it', async ({
  page,
  market,
}) => {
  await enter(page);
  await showPanel(page, market);
  await choose(page, 'Edit Quote');
  await addItem(page, 'Ladder', '50');
  // "Back" keeps the draft, unlike "Cancel", so the next "Edit Quote" finds it along with the note
  // about the saved quote.
  await button(page, 'Back').click();
  await choose(page, 'Edit Quote');
  // A locator is looked up anew at each use, so this one serves for the note before and after its
  // text changes, and for its absence.
  const unsaved = page.getByText(/^Not saved yet/);
  await expect(unsaved).toHaveText('Not saved yet. The saved quote comes to AUD 4,180.17.');

  const [{ id, quote_items: items }] = await own(market, 'quotes');
  // Changes the saved quote behind the app's back. One item of 77 with 10% on top comes to the
  // 84.70 expected in the note.
  await market.patchRow('quotes', id, { quote_items: [{ ...items[0], amount: 77 }] });
  await comeBack(page);
  await expect(unsaved).toHaveText('Not saved yet. The saved quote is newer and comes to AUD 84.70.');
  await button(page, 'Discard').click();
  await expect(page.getByText('77.00', { exact: true }).first()).toBeVisible();
  await expect(unsaved).toBeHidden();
});

test('the card of a quote shows what was saved, however slow the line is', async ({ page, market }) => {
  await enter(page);
  await showPanel(page, market);
  await choose(page, 'Edit Quote');
  await addItem(page, 'Ladder', '50');
  await share(page, 'Deposit Required', '50%');
  // Each reading of the order takes 3 seconds, yet the card has only 1.5 to show the new sum. It
  // must therefore come from what was just saved. The sum is 4180.17 plus 50 with 10% added,
  // 4235.17.
  await market.fault({ operation: 'getQuoteFromDashboardOrder', times: 9, delayMs: 3000 });
  await button(page, 'Save Quote').click();
  await button(page, 'Done').click();
  await expect(page.getByText('AUD 4235.17', { exact: true })).toBeVisible({ timeout: 1500 });
});

test('a paper that was attached before its quote was changed doesn’t go to the client', async ({
  page,
  market,
}) => {
  await enter(page);
  await showPanel(page, market);
  await choose(page, 'Attach Quote');
  await expect(page.getByText(`quote_${ORDER}-1.pdf`)).toBeVisible();
  await page.getByRole('tab', { name: 'Invoice' }).click();
  await choose(page, 'Edit Quote');
  await addItem(page, 'Ladder', '50');
  await page.reload();
  await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
  await market.openOrder(ORDER);
  // The attached paper shows the quote without the ladder, so sending has to stop and open the
  // draft.
  await button(page, 'Send').click();
  await expect(page.getByText(/^This quote has changes that aren’t saved yet/)).toBeVisible();
  await expect(button(page, 'Edit Ladder')).toBeVisible();
  // Once they are, the paper shows them, though it wasn't made anew after the save.
  await market.fault({ operation: 'getQuoteUrl', drop: true, times: 2 });
  await share(page, 'Deposit Required', '50%');
  await button(page, 'Save Quote').click();
  await expect(page.getByText('Your quote was saved successfully.')).toBeVisible();
  await page.getByRole('tab', { name: 'Chat' }).click();
  await button(page, 'Send').click();
  await expect(page.getByText('Some error has occurred, please try again')).toBeVisible();
  await market.fault({ operation: 'getQuoteUrl', body: { success: false, message: 'No paper yet.' } });
  await button(page, 'Send').click();
  await expect(
    page.getByText(`No paper yet. You can also remove quote ${ORDER}-1 from your message.`),
  ).toBeVisible();
  // Checked only after both failed attempts have shown their messages; earlier it would pass
  // simply because nothing had been sent yet.
  expect(await market.requests('sendMessageV2')).toEqual([]);
  await button(page, 'Send').click();
  await expect.poll(() => market.requests('sendMessageV2')).toHaveLength(1);

  // Nor does the client hear of an older invoice once the job is complete.
  await page.getByRole('tab', { name: 'Invoice' }).first().click();
  await choose(page, 'Convert to Invoice');
  await choose(page, 'Edit Invoice');
  await addItem(page, 'Frame', '50');
  await button(page, 'Back').click();
  await button(page, 'Completed').click();
  await expect(page.getByText(/^This invoice has changes that aren’t saved yet/)).toBeVisible();
  await expect(button(page, 'Edit Frame')).toBeVisible();
});

test('a quote becomes one invoice though the app ended on the way, and goes where it is shown by then', async ({
  page,
  market,
}) => {
  await enter(page);
  await showPanel(page, market);
  // The request is caught on its way and let through by `arrive` only after the reload and a
  // second conversion. Both attempts then compete, and one invoice must remain.
  const { isSent, arrive } = await holdBack(page, 'insert_invoice_data');
  await choose(page, 'Convert to Invoice');
  await isSent;
  await page.reload();
  await showPanel(page, market);
  await choose(page, 'Convert to Invoice');
  await arrive();
  await expect(page.getByRole('heading', { name: `Invoice Id - ${ORDER}-1` })).toBeVisible();
  expect(await own(market, 'invoices')).toHaveLength(1);

  await page.getByRole('tab', { name: 'Quote' }).click();
  await choose(page, 'Delete Quote');
  // The delay leaves time to visit another order and return while the deletion is still under way.
  // The card is there at first and has to vanish when the answer comes, though the panel was
  // opened anew since.
  await market.fault({ operation: 'deleteQuote', delayMs: 5000 });
  await button(page, 'Yes').click();
  await expect.poll(() => market.requests('deleteQuote')).toHaveLength(1);
  await market.openOrder(5003);
  await expect(page.getByText('#5003')).toBeVisible();
  await market.openOrder(ORDER);
  await expect(page.getByText(`#${ORDER}`)).toBeVisible();
  await page.getByRole('tab', { name: 'Invoice' }).first().click();
  await page.getByRole('tab', { name: 'Quote' }).click();
  const card = page.getByRole('heading', { name: `Quote Id - ${ORDER}-1` });
  await expect(card).toBeVisible();
  await expect(page.getByText('Your Quote was deleted successfully')).toBeVisible();
  await expect(card).toBeHidden();
});

test('a lost invoice of a quote isn’t taken for the one that another device has made meanwhile', async ({
  page,
  market,
}) => {
  await enter(page);
  await showPanel(page, market);
  await market.fault({ operation: 'saveInvoice', delayMs: 3000, drop: true });
  await choose(page, 'Convert to Invoice');
  await expect.poll(() => market.requests('saveInvoice')).toHaveLength(1);
  // Builds the other device's invoice from the quote's own row, without its id and its quote
  // lists, so that it resembles the lost one closely. It is added while the app's own request is
  // still pending.
  const [{ id, quote_items, quote_deposits, ...quote }] = await own(market, 'quotes');
  const theirs = { ...quote_items[0], item: 'Theirs', invoice_count: 1 };
  await market.addRow('invoices', {
    ...quote,
    invoice_count: 1,
    invoice_items: [theirs],
    invoice_deposits: [],
  });
  await expect(page.getByText('Some error has occurred, please try again')).toBeVisible();
  await market.patchRow('quotes', id, { quote_to: 'Embassy' });
  await choose(page, 'Convert to Invoice');
  await expect(page.getByText('Quote Converted to Invoice Successfully')).toBeVisible({ timeout: 20_000 });
  // Skips the other device's invoice, which was added first. The second must have the quote's
  // items and the recipient changed after the failure, so it was made from the quote as it stands
  // now.
  const [, { invoice_items: items, invoice_to: to }] = await own(market, 'invoices');
  expect(items).toHaveLength(quote_items.length);
  expect(to).toBe('Embassy');
});

test('what is written on after a save without an answer becomes a change of what was saved', async ({
  page,
  market,
}) => {
  await enter(page);
  await showPanel(page, market);
  await button(page, 'Add Quote or Invoice').click();
  await button(page, 'Add Quote').click();
  await addItem(page, 'Ladder', '50');
  await share(page, 'Deposit Required', '50%');
  await loseTrace(market, 'saveMultipleQuote', 'getQuoteFromDashboardOrder');
  await button(page, 'Save Quote').click();
  await expect(page.getByText('Some error has occurred, please try again')).toBeVisible();

  await addItem(page, 'Paint', '50');
  await share(page, 'Deposit Required', '50%');
  await button(page, 'Save Quote').click();
  // The earlier save is found to have been stored as quote 2, so the form turns into an edit of
  // that quote. The note's 51.00 is the ladder alone, 50 with 2% added; the paint is still
  // unsaved.
  await expect(page.getByText(/^What you sent before has arrived after all/)).toBeVisible();
  await expect(page.getByRole('heading', { name: `Quote ID: ${ORDER}-2` })).toBeVisible();
  await expect(page.getByText('Not saved yet. The saved quote comes to AUD 51.00.')).toBeVisible();
  await button(page, 'Save Quote').click();
  await expect(page.getByText('Your quote was saved successfully.')).toBeVisible();
  const [, { quote_items: items }, ...others] = await own(market, 'quotes');
  // Both items in the second row and no further rows: the later save changed the stored quote and
  // didn't add another.
  expect([items.map(({ item }: { item: string }) => item), others]).toEqual([['Ladder', 'Paint'], []]);
});

test('an invoice that the client pays while it is being edited stays as it was', async ({ page, market }) => {
  await enter(page);
  await showPanel(page, market);
  await choose(page, 'Convert to Invoice');
  await expect(page.getByRole('heading', { name: `Invoice Id - ${ORDER}-1` })).toBeVisible();
  await choose(page, 'Edit Invoice');
  await addItem(page, 'Ladder', '50');
  await share(page, 'Deposit Required', '50%');
  // The payment falls between opening the form and saving. The app has to notice it before it
  // sends anything, so no `editInvoice` request may exist, and the draft stays open.
  await market.client(ORDER, 'card');
  await button(page, 'Save Invoice').click();
  await expect(page.getByText(/^Your client has made a payment meanwhile/)).toBeVisible();
  await expect(button(page, 'Edit Ladder')).toBeVisible();
  expect(await market.requests('editInvoice')).toEqual([]);
});

test('an invoice that the client pays while it is being deleted stays', async ({ page, market }) => {
  await enter(page);
  await showPanel(page, market);
  await choose(page, 'Convert to Invoice');
  await expect(page.getByRole('heading', { name: `Invoice Id - ${ORDER}-1` })).toBeVisible();
  await choose(page, 'Delete Invoice');
  // The client pays while the question is still open, so the check has to happen on "Yes", not
  // merely when the deletion is chosen.
  await market.client(ORDER, 'card');
  await button(page, 'Yes').click();
  await expect(page.getByText(/so this invoice can’t be deleted any more/)).toBeVisible();
  await expect(button(page, 'Request to Release Payment')).toBeVisible();
  expect(await own(market, 'invoices')).toHaveLength(1);
});
