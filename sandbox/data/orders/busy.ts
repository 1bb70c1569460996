/*
 * Loads one seller with 5000 orders and stretches the first of them into a conversation of 3000
 * messages. The orders go through addOrder like all others, with client, status and texts drawn at
 * random. The long conversation is then pushed straight into the messages table, on top of what
 * addOrder had put there.
 */
import { DAY, HOUR, MINUTE, stamp } from '../../clock';
import { pick, random } from '../../files/random';
import type { Account } from '../accounts';
import { clients } from '../clients';

import { addOrder } from './addOrder';
import type { Message } from './order';
import type { Growing } from './seed';

const ORDERS = 5000;
const LONG_CONVERSATION = 3000;

const questions = [
  'Hi, could you paint the wall of our shop?',
  'We look for an artist for our new office. Do you travel?',
  'How long does a wall of 5 by 3 metres take you?',
  'I love your lettering. What would a sign like that cost?',
  'Is there a time in spring that suits you?',
];
const answers = [
  'Thank you for writing! Could you send me a picture of the wall?',
  'Yes, I would love to. Which size do you have in mind?',
  'About a week, when the weather is kind.',
  'I will send you an offer tomorrow.',
];
const chatter = [
  'The scaffold comes on Monday.',
  'Could the blue be a little warmer?',
  'Here is today’s progress.',
  'That looks <b>wonderful</b>, thank you!',
  'I found the reference: https://www.pinterest.com/ideas/lettering',
  'The neighbours asked whether you would paint their wall, too. They have a long one towards the railway and would like to see your sketches before the holidays begin.',
  'Yes.',
  'Let us meet at nine at the back door.',
];

/** One seller with more orders than anyone: what is slow shows here first. */
export function addBusyOrders(growing: Growing, account: Account) {
  const { data, now } = growing;
  // All draws share this one sequence, so a call added or removed changes what the later ones
  // give.
  const next = random('busy');
  for (let index = 0; index < ORDERS; index++) {
    // The 2 is listed twice and so comes up twice as often as any other status.
    const status = pick([1, 2, 2, 3, 4, 5, 6, 7, 8], next);
    const answered = status > 1;
    // Index 0 is the long conversation: 400 days old and with a fixed status of 4. The others
    // start at 0.45 days and grow older by a quarter of a day each.
    addOrder(growing, account, {
      id: 10000 + index,
      client: pick(clients, next).first_name,
      status: index ? status : 4,
      daysAgo: index ? 0.2 + index * 0.25 : 400,
      category: 1,
      project: `Wall ${index + 1}`,
      about: 'A wall with lettering.',
      budget: 500 + Math.floor(next() * 80) * 100,
      // The long one's last message is unread, not its first.
      unread: index && (!answered || next() < 0.02) ? 1 : 0,
      lines: [
        [0, 'B', pick(questions, next)],
        ...(answered ? [[1, 'S', pick(answers, next)] as [number, string, string]] : []),
      ],
    });
  }

  // One day after the order was created, and so later than the lines it already has at hours 0 and
  // 1.
  const start = now.getTime() - 399 * DAY;
  // About 3.2 hours, which ends the conversation roughly an hour before now at the earliest index
  // that is left out. The random minute added to each message is shorter than a step, so times
  // keep rising.
  const step = (399 * DAY - HOUR) / LONG_CONVERSATION;
  // One or two messages are there already. Starting from their count brings the total to exactly
  // LONG_CONVERSATION.
  const held = data.messages.filter(({ order_id }) => order_id === 10000).length;
  for (let index = held; index < LONG_CONVERSATION; index++) {
    const fromClient = next() < 0.5;
    const message: Message = {
      id: data.nextId(),
      order_id: 10000,
      message: `${pick(chatter, next)} (${index + 1})`,
      message_from: fromClient ? 'B' : 'S',
      is_read: index < LONG_CONVERSATION - 1 ? 1 : 0,
      event_status: '',
      sent_via: 'web',
      created_date: stamp(start + index * step + next() * MINUTE),
      chat_img: index % 40 === 0 ? data.file(`art/progress ${index / 40}.png`) : '',
      call_id: null,
      notification_id: null,
    };
    data.messages.push(message);
  }
}
