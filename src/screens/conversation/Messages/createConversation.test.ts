import { ApiCall } from '@/core/api';
import type { ChatMessage } from '@/core/records';
import { actions } from '@/core/store';

import { createConversation } from './createConversation';

jest.mock('@/core/api', () => ({
  ApiCall: { getConversationByOrderV2: jest.fn(), markAsReadOrderConversation: jest.fn() },
  rowsOf: jest.requireActual('@/core/api/outcome').rowsOf,
}));

type Answer = (rows?: ChatMessage[]) => Promise<void>;

/** Requests wait here until a test answers them, in any order. */
let requests: { page: number; answer: Answer }[];
const marked = () => jest.mocked(ApiCall.markAsReadOrderConversation).mock.calls.flat();

const row = (id: number, fields: Partial<ChatMessage> = {}): ChatMessage => ({
  id,
  created_date: '2024-03-05 10:00:00',
  is_read: 1,
  ...fields,
});
/** From the newest id down to the oldest. */
const rows = (from: number, to: number) =>
  Array.from({ length: from - to + 1 }, (_, step) => row(from - step));
const idsOf = (conversation: ReturnType<typeof createConversation>) => {
  const ids = conversation.current().rows.map(({ id }) => id);
  return `${ids[0]}-${ids.at(-1)} (${ids.length})`;
};

beforeEach(() => {
  requests = [];
  jest.mocked(ApiCall.markAsReadOrderConversation).mockClear();
  jest.mocked(ApiCall.getConversationByOrderV2).mockImplementation(
    (_, page) =>
      new Promise((resolve) => {
        const answer: Answer = async (result) => {
          resolve(result && { status: 200, data: { success: true, result } });
          await new Promise((done) => setTimeout(done));
        };
        requests.push({ page, answer });
      }),
  );
});

async function opened(first: ChatMessage[] | null = rows(100, 81), isRead = true) {
  const conversation = createConversation(5, isRead);
  const close = conversation.begin();
  await requests.shift()!.answer(first ?? undefined);
  return { conversation, close };
}

test('new messages push older ones down a page: none is shown twice, none is missing', async () => {
  const { conversation } = await opened();
  void conversation.loadOlder();
  void conversation.loadOlder();
  expect(requests.map(({ page }) => page)).toEqual([2]);
  await requests.shift()!.answer(rows(83, 64));
  expect(idsOf(conversation)).toBe('100-64 (37)');
  void conversation.loadNewest();
  await requests.shift()!.answer(rows(103, 84));
  expect(idsOf(conversation)).toBe('103-64 (40)');
  void conversation.loadOlder();
  expect(requests[0].page).toBe(3);
  await requests.shift()!.answer(rows(63, 60));
  void conversation.loadOlder();
  expect(idsOf(conversation)).toBe('103-60 (44)');
  expect(requests).toEqual([]);
});

test('after a long absence older pages begin anew, and one that comes late is left out', async () => {
  const { conversation } = await opened();
  void conversation.loadOlder();
  void conversation.loadNewest();
  await requests[1].answer(rows(200, 181));
  await requests[0].answer(rows(80, 61));
  expect(idsOf(conversation)).toBe('200-181 (20)');
  void conversation.loadOlder();
  expect(requests[2].page).toBe(2);
});

test('answers that overtake each other leave the newest', async () => {
  const { conversation } = await opened();
  void conversation.loadNewest();
  void conversation.loadNewest();
  await requests[1].answer(rows(102, 83));
  await requests[0].answer(rows(101, 82));
  expect(idsOf(conversation)).toBe('102-81 (22)');
  void conversation.loadNewest();
  await requests[2].answer(undefined);
  expect(conversation.current().newest).toBe('there');
});

describe('a posted message', () => {
  const hi = { message: 'Hi', chat_img: '' };
  const listed = (id: number) => row(id, { message: 'Hi', message_from: 'S' });
  const post = async (conversation: ReturnType<typeof createConversation>) =>
    conversation.showPosted((await conversation.traceOf(hi))!);

  test('shows until the server lists it', async () => {
    const { conversation } = await opened();
    void conversation.loadNewest();
    await post(conversation);
    await requests[0].answer(rows(100, 81));
    expect(conversation.current().posted).toMatchObject([{ message: 'Hi', message_from: 'S' }]);
    void conversation.loadNewest();
    await requests[1].answer([listed(101), ...rows(100, 82)]);
    expect(conversation.current().posted).toEqual([]);
  });

  test('shows once, whichever load brings it, and two of the same words stay two', async () => {
    const { conversation } = await opened();
    for (let load = 0; load < 3; load++) void conversation.loadNewest();
    await post(conversation);
    await post(conversation);
    const third = (await conversation.traceOf(hi))!;
    const left: number[] = [];
    for (const ids of [[101], [102, 101], [103, 102, 101]]) {
      await requests.shift()!.answer([...ids.map(listed), ...rows(100, 80 + ids.length)]);
      left.push(conversation.current().posted.length);
    }
    conversation.showPosted(third);
    expect([...left, conversation.current().posted.length]).toEqual([1, 0, 0, 0]);
  });
});

describe('a message whose answer was lost', () => {
  const said = (id: number, message = 'Yes.') => row(id, { message, message_from: 'S', chat_img: null });
  const yes = { message: 'Yes.', chat_img: '' };
  const call = row(900, { call_id: 900 });

  test.each<[string, ChatMessage[], boolean]>([
    ['isn’t an older one with the same words', [call, said(3), row(2)], false],
    ['is the newer one', [call, said(4), said(3), row(2)], true],
    ['is found in the way the server writes it', [said(4, 'Yes.<br />'), said(3)], true],
    ['isn’t one that the client wrote', [row(4, { message: 'Yes.' }), said(3)], false],
  ])('%s', async (_, page, expected) => {
    const { conversation } = await opened([call, said(3), row(2)]);
    const sent = await conversation.traceOf(yes);
    const arrived = conversation.hasArrived(sent!);
    await requests[0].answer(page);
    expect(await arrived).toBe(expected);
  });

  test('isn’t taken for one that went out just before it', async () => {
    const { conversation } = await opened([row(2)]);
    conversation.showPosted((await conversation.traceOf(yes))!);
    const sent = await conversation.traceOf(yes);
    const arrived = [1, 2].map(() => conversation.hasArrived(sent!));
    await requests[0].answer([said(3), row(2)]);
    await requests[1].answer([said(4), said(3), row(2)]);
    expect(await Promise.all(arrived)).toEqual([false, true]);
  });

  test('is looked for behind all that came since; without an answer nobody can tell', async () => {
    const { conversation } = await opened();
    const sent = await conversation.traceOf(yes);
    const arrived = [1, 2].map(() => conversation.hasArrived(sent!));
    await requests[0].answer(rows(130, 111));
    await requests[1].answer(undefined);
    expect(requests[2].page).toBe(2);
    await requests[2].answer([...rows(110, 102), said(101), ...rows(100, 91)]);
    expect(await Promise.all(arrived)).toEqual([true, undefined]);
  });

  test('can’t be told from others before the conversation is known', async () => {
    const { conversation } = await opened(null);
    const traces = [1, 2].map(() => conversation.traceOf(yes));
    await requests[0].answer(undefined);
    await requests[1].answer([said(3)]);
    expect(await Promise.all(traces)).toEqual([undefined, { ...yes, after: 3, alike: 0 }]);
  });
});

test.each([
  ['each unread message of the client', false, ['B', 'B', 'S'], [3, 2]],
  ['any message of an unread order', false, ['S'], [1]],
  ['nothing in a read one', true, ['S'], []],
])('opening marks %s', async (_, isRead, authors, expected) => {
  const page = authors.map((message_from, place) =>
    row(authors.length - place, { message_from, is_read: place < 2 ? 0 : 1 }),
  );
  await opened(page, isRead);
  expect(marked()).toEqual(expected);
});

test('a closed conversation stays as it was, and a failed one can be asked for again', async () => {
  const { conversation, close } = await opened(null);
  expect(conversation.current().newest).toBe('failed');
  void conversation.loadNewest();
  expect(conversation.current().newest).toBe('loading');
  close();
  await requests[0].answer([row(1, { message_from: 'B', is_read: 0 })]);
  expect(conversation.current().rows).toEqual([]);
  expect(marked()).toEqual([]);
});

test('a message that comes while the offers are in front counts as read once the chat is', async () => {
  actions.setActiveOrderConvTab('invoice');
  const { conversation } = await opened([row(7, { message_from: 'B', is_read: 0 })]);
  expect(marked()).toEqual([]);
  actions.setActiveOrderConvTab('chat');
  conversation.look();
  conversation.look();
  expect(marked()).toEqual([7]);
});
