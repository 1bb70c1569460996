/*
 * Builds six orders that differ mainly in their e-mail dates and in the answers the seller has
 * given. All times are counted from the given now, so each order stays in its state whenever the
 * sandbox starts. Shared defaults are spread first into the orders and answers, and what sets one
 * apart follows and wins.
 */
import { DAY, stamp } from '../../clock';

import type { Growing, OrderSeed } from './seed';

/** The orders of an artist whose clients like to write e-mails, one for each way in which that can stand. */
export const quiet = ({ data: { file }, now }: Growing): OrderSeed[] => {
  // Negative days lie in the past, positive ones ahead, and fractions work: -1.5 is 36 hours ago.
  // Where only a date is wanted, the caller keeps the first ten characters.
  const from = (days: number) => stamp(now.getTime() + days * DAY);
  // The marketplace tells this time in UTC.
  const sent = (days: number) =>
    new Date(now.getTime() + days * DAY).toISOString().slice(0, 19).replace('T', ' ');
  // Has to be spread before an answer's own fields. The deferred answer of order 7203 replaces
  // both the empty date and the counter_type given here; the two answers of 7204 keep them.
  const answer = { attachments: '', deferred_date: null, counter_type: 'after_qotp' };
  // At 30 days, the orders are older than the earliest date below, which lies 19 days back.
  const order = { status: 2, category: 1, daysAgo: 30 };

  // Where an order has both dates, quite_otp_automation_date comes five days after cs_status_date,
  // as with -9 and -4 or -19 and -14; keep that distance when moving one. Order 7201 has its date
  // still ahead, and 7206 has none yet. Several answers stand with the oldest first.
  return [
    {
      ...order,
      id: 7201,
      client: 'Ingrid',
      project: 'Library wall',
      about: 'A reading fox beside the entrance.',
      more: { quite_otp_automation_date: from(5) },
      lines: [[0, 'B', 'Could a fox read beside our entrance?']],
    },
    {
      ...order,
      id: 7202,
      client: 'Tom',
      project: 'School gym',
      about: 'Four sports on four walls.',
      more: { quite_otp: 1, cs_status_date: from(-9), quite_otp_automation_date: from(-4) },
      lines: [[0, 'B', 'We have four walls and four sports.']],
    },
    {
      ...order,
      id: 7203,
      client: 'Mei',
      project: 'Studio door',
      about: 'Our name on the studio door.',
      more: {
        quite_otp_automation_date: from(-3),
        counter_otp_data: [
          {
            ...answer,
            counter_option: 'Deferred',
            comment: 'They move in first.',
            deferred_date: from(60).slice(0, 10),
            created_at: sent(-6),
            counter_type: 'before_qotp',
          },
        ],
      },
      lines: [[0, 'B', 'Do you paint names on doors, too?']],
    },
    {
      ...order,
      id: 7204,
      client: 'Kofi',
      project: 'Second boxing gym',
      about: 'The same two boxers, ten years later.',
      more: {
        quite_otp: 1,
        cs_status_date: from(-19),
        quite_otp_automation_date: from(-14),
        counter_otp_data: [
          {
            ...answer,
            counter_option: 'Still Going',
            comment: 'We met at the gym to measure the wall.',
            attachments: file('art/Bakery at Dawn.png'),
            created_at: sent(-12),
          },
          {
            ...answer,
            counter_option: 'No Further Communication',
            comment: 'No word since then.',
            created_at: sent(-2),
          },
        ],
      },
      lines: [[0, 'B', 'We open a second gym!']],
    },
    {
      ...order,
      id: 7205,
      client: 'Sofia',
      project: 'Car park',
      about: 'A colour for each level.',
      more: {
        quite_otp: 1,
        cs_status_date: from(-8),
        quite_otp_automation_date: from(-3),
        cs_otp_message: 'Sofia told us that she has paid you in cash. Is that so?',
        is_cs_message_read: 0,
      },
      lines: [[0, 'B', 'Six levels, six colours?']],
    },
    {
      ...order,
      id: 7206,
      client: 'Wanjiru',
      project: 'Hotel kitchen',
      about: 'Herbs along the kitchen wall.',
      more: { cs_status_date: from(-1.5) },
      lines: [[0, 'B', 'Our cooks would like some herbs on the wall.']],
    },
  ];
};
