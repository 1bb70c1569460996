import { MixPanelTrack } from '@/core/analytics';
import { ApiCall } from '@/core/api';
import * as notices from '@/core/notices';
import type { OrderDetails, SellerDetails } from '@/core/records';
import { writeOnce } from '@/core/sending';
import { actions, store } from '@/core/store';
import { draftOf } from '@/domain/drafts';

import type { Chat, Press } from './chat';
import { sendMessage } from './sendMessage';

jest.mock('@/core/analytics', () => ({ MixPanelTrack: {} }));
jest.mock('@/core/api', () => ({
  ...jest.requireActual('@/core/api'),
  ApiCall: { sendMessageV2: jest.fn() },
}));

const artist: SellerDetails = {
  seller_id: 7,
  email: 'jane@studio.com',
  mobile: '',
  country_abbra_name: 'AU',
  seller_role: 2,
  insta_link: 'https://instagram.com/jane.art',
};
const record: OrderDetails = { order_id: 12, user_id: 3, seller_id: 7, order_status: 2, purchased: 'false' };

/** Server calls, events, store actions and notices, in the order in which they came. */
let journal: string[];
let what: string;
let closed: boolean;
const posted = () => jest.mocked(ApiCall.sendMessageV2).mock.calls.map(([message]) => message);
const reply = (data: object) => async () => ({ status: 200, data });
const settled = () => new Promise((done) => setTimeout(done, 10));

function note<Result>(line: string, result: Result) {
  journal.push(line);
  return result;
}

function press(text: string, chat: Partial<Chat> = {}, rest: Partial<Press> = {}) {
  draftOf(12).write(text);
  const whole: Chat = {
    orderId: 12,
    order: record,
    paid: false,
    closeTips: () => note('close tips', undefined),
    checkNotificationPermission: () => note('check notifications', undefined),
    rows: [],
    showPosted: ({ message }) => note(`show ${message}`, undefined),
    traceOf: async (message) => ({ ...message, after: 0, alike: 0 }),
    hasArrived: async () => false,
    getConversationData: async () => note('load conversation', undefined),
    leadAnswered: async () => note('lead answered', undefined),
    ...chat,
  };
  const now = () => (closed ? undefined : whole);
  const once: Press['once'] = (write) => writeOnce(what, write);
  return sendMessage({ chat: whole, now, once, sendAnyway: false, blockPhone: false, ...rest });
}

beforeEach(() => {
  actions.doSeller([artist]);
  draftOf(12).hold([]);
  journal = [];
  what = `message ${Math.random()}`;
  closed = false;
  const track = MixPanelTrack as unknown as Record<string, unknown>;
  track.sendMessage = () => note('event Send Message', undefined);
  track.sendMessageSensitiveInformation = (...[, , , action, links]: string[]) =>
    note(`event ${action}: ${links}`, undefined);
  track.sendMessageSensitiveInformationContainsNumber = track.sendMessageSensitiveInformation;
  jest
    .mocked(ApiCall.sendMessageV2)
    .mockReset()
    .mockImplementation(reply({ success: true }));
  jest.spyOn(notices.ShowMessage, 'message').mockImplementation((text) => note(`notice ${text}`, undefined));
});

const sends = { modalVisible: undefined, sensitiveLink: undefined };
const blocks = (...linksBlocked: string[]) => ({ sensitiveLink: true, linksBlocked });
const warns = (hasMeetingLinks = false) => ({ modalVisible: true, hasMeetingLinks });

test.each<[string, string, object, Partial<SellerDetails>, Partial<Chat>, Partial<Press>]>([
  ['plain text', 'Hello', sends, {}, {}, {}],
  ['an outside link', 'See janesart.com', blocks('janesart.com'), {}, {}, {}],
  ['a rejected seller', 'See janesart.com, ring 0498765432', sends, { seller_role: '1' }, {}, {}],
  ['a bought lead', 'See janesart.com', sends, {}, { order: { ...record, purchased: 'true' } }, {}],
  ['a top member', 'See janesart.com', sends, { subscription_role: 6, subscribed: 'active' }, {}, {}],
  ['a lapsed one', 'See janesart.com', blocks('janesart.com'), { subscription_role: 6 }, {}, {}],
  ["the client's mail", 'bob@gmail.com?', blocks('bob@gmail.com'), {}, {}, {}],
  ["the client's mail once paid", 'bob@gmail.com?', sends, {}, { paid: true }, {}],
  ['a number', 'Ring 0498765432', warns(), {}, {}, {}],
  ['a number of a beginner', 'Ring 0498765432', blocks('0498765432'), {}, {}, { blockPhone: true }],
  ['a payment service', 'PayPal me', warns(), {}, {}, {}],
  ['a payment service beside a video', 'PayPal https://youtube.com/a', sends, {}, {}, {}],
  ['the Instagram feed here', 'instagram: artist/artist-for-hire/7/instagram', sends, {}, {}, {}],
  ['a meeting', 'meet.google.com/abc', warns(true), {}, {}, {}],
  ['the limit used up', 'See janesart.com', sends, { otp_order_balance: 0 }, {}, {}],
  [
    'the limit used up, completed',
    'See janesart.com',
    blocks('janesart.com'),
    { otp_order_balance: 0 },
    { order: { ...record, order_status: 6 } },
    {},
  ],
])('%s: "%s"', async (_, text, outcome, seller, chat, rest) => {
  actions.doSeller([{ ...artist, ...seller }]);
  expect(await press(text, chat, rest)).toMatchObject(outcome === sends ? { sendAnyway: false } : outcome);
  expect(posted().map(({ message }) => message)).toEqual(outcome === sends ? [text] : []);
  expect(draftOf(12).read()).toBe(outcome === sends ? '' : text);
});

test.each<[string, string, string | undefined, Partial<SellerDetails>]>([
  ['PayPal\nme', 'event sent: ', undefined, {}],
  ['Join  zoom.us/j/a', 'event sent: ', 'Join zoom.us/j/a', {}],
  ['Ring\n0498765432', 'event sent - phone number: 0498765432', 'Ring <br>0498765432', {}],
  ['See janesart.com', 'event Send Message', 'See janesart.com', { otp_order_balance: 0 }],
])('what staff get to read of "%s", sent all the same', async (text, event, info, seller) => {
  actions.doSeller([{ ...artist, ...seller }]);
  await press(text, {}, { sendAnyway: true });
  expect(journal[0]).toBe(event);
  expect(posted()[0].sensitive_info).toBe(info);
});

test.each([
  ['follow jane.art', 'follow ', 'follow '],
  ['Hi  Bob\r\n\r\njane.art is me', 'Hi Bob <br> <br> is me', 'Hi  Bob\r\n\r\n is me'],
])("the seller's Instagram handle is cut from %j", async (text, message, left) => {
  jest.mocked(ApiCall.sendMessageV2).mockResolvedValue(undefined);
  await press(text);
  expect(posted()[0]).toMatchObject({ message });
  expect(draftOf(12).read()).toBe(left);
  expect(journal.at(-1)).toBe('notice Some error has occurred, please try again');
});

test('nothing to say is not sent, a file alone is', async () => {
  await press('  ');
  await press('@jane.art');
  expect(journal).toEqual(['notice Message is Required', 'notice Message is Required']);
  draftOf(12).hold([
    { link: 'a.png', name: 'a' },
    { link: 'b.pdf', name: 'b' },
  ]);
  await press(' \n ');
  expect(posted()).toEqual([
    {
      chat_img: 'a.png,b.pdf',
      message: '',
      message_from: 'S',
      order_id: 12,
      sent_via: 'mobile_app',
      paid_order: 0,
    },
  ]);
});

test('an answer to a lead, step by step', async () => {
  const dispatch = jest.spyOn(store, 'dispatch').mockImplementation((action) => note(action.type, action));
  await press('Hello');
  await settled();
  dispatch.mockRestore();
  expect(journal.filter((line) => line !== 'ORDERS_MESSAGE_DRAFT_LIST')).toEqual([
    'event Send Message',
    'show Hello',
    'close tips',
    'check notifications',
    'load conversation',
    'lead answered',
  ]);
});

test('what is written and added while a message goes out stays for the next', async () => {
  const [sent, added] = ['a.png', 'b.png'].map((link) => ({ link, name: link }));
  draftOf(12).hold([sent]);
  let load = () => {};
  const getConversationData = () => new Promise<void>((done) => (load = done));
  jest.mocked(ApiCall.sendMessageV2).mockImplementationOnce(async () => {
    draftOf(12).write('Hello again');
    draftOf(12).hold([sent, added]);
    return { status: 200, data: { success: true } };
  });
  await press('Hello', { getConversationData });
  expect(draftOf(12).read()).toBe(' again');
  await press(' again');
  expect(posted().map(({ message, chat_img }) => [message, chat_img])).toEqual([
    ['Hello', 'a.png'],
    ['again', 'b.png'],
  ]);
  load();
  await settled();
  expect(draftOf(12).files()).toEqual([]);
});

test('a message whose answer got lost is looked for, and leaves the box once it is found', async () => {
  jest.mocked(ApiCall.sendMessageV2).mockResolvedValue(undefined);
  const hasArrived = jest.fn<Promise<boolean | undefined>, [object]>();
  await press('Hello', { hasArrived });
  expect(draftOf(12).read()).toBe('Hello');
  expect(journal.splice(0)).toEqual([
    'event Send Message',
    'notice Some error has occurred, please try again',
  ]);
  hasArrived.mockResolvedValue(true);
  await press('Hello', { hasArrived });
  expect(draftOf(12).read()).toBe('');
  expect(hasArrived).toHaveBeenLastCalledWith(expect.objectContaining({ message: 'Hello', after: 0 }));
  expect(posted()).toHaveLength(1);
  expect(journal).not.toContain('show Hello');
});

test('nothing goes out while nobody could tell afterwards whether it is in the conversation', async () => {
  await press('Hello', { traceOf: async () => undefined });
  expect(posted()).toEqual([]);
  expect(journal).toEqual(['notice Some error has occurred, please try again']);
});

test('an answer that comes after the order has closed tells nobody but its draft', async () => {
  jest.mocked(ApiCall.sendMessageV2).mockImplementationOnce(async () => {
    closed = true;
    return { status: 200, data: { success: true } };
  });
  await press('Hello');
  await settled();
  expect(draftOf(12).read()).toBe('');
  expect(journal).toEqual(['event Send Message', 'lead answered']);
});

test('a paused account is told apart from a refused message', async () => {
  jest
    .mocked(ApiCall.sendMessageV2)
    .mockImplementation(reply({ success: false, message: 'No', suspend: true }));
  expect(await press('Hello')).toEqual({ showSuspendArtistModal: true });
  jest.mocked(ApiCall.sendMessageV2).mockImplementation(reply({ success: false, message: 'No' }));
  expect(await press('Hello')).toEqual({});
  expect(journal).toEqual(['event Send Message', 'event Send Message', 'notice No']);
  expect(draftOf(12).read()).toBe('Hello');
});

test('whoever has left the order by then hears of a refusal, too', async () => {
  jest
    .mocked(ApiCall.sendMessageV2)
    .mockImplementation(reply({ success: false, message: 'No', suspend: true }));
  closed = true;
  await press('Hello');
  expect(journal.at(-1)).toBe('notice No');
  expect(draftOf(12).read()).toBe('Hello');
});
