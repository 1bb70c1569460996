/*
 * Fills the notification log of seller 101 by going round a short list of kinds until there are 33
 * rows. Each row takes its text from the kind, its client from the name, if there is one, and its
 * age and read state from its position.
 */
import type { NotificationLog } from '../../src/core/records';
import type { Ago } from '../clock';

import { client } from './clients';

type Notification = NotificationLog & { seller_id: number };

export function notifications(ago: Ago, file: (name: string) => string): Notification[] {
  const kinds: [type: string, content: string, order: number | null, name?: string][] = [
    ['order_message', 'Hannah sent you a message.', 5001, 'Hannah'],
    ['payment_hold', 'Priya has paid. The money is held in Quellary Pay.', 5005, 'Priya'],
    ['quite_otp_notification', 'Order #5011 is marked as Quiet Off-Platform.', 5011, 'Wanjiru'],
    ['order_review', 'Kofi left you a review.', 5008, 'Kofi'],
    ['badge', 'You have earned the Top Rated badge.', null],
    ['job_reminder', 'New jobs in your area are waiting for you.', null],
    ['buy_art', 'Your artwork River, Evening was sold.', null],
    ['global', 'How to write an offer that clients accept.', null],
    ['order_tip', 'Priya gave you a tip.', 5005, 'Priya'],
    ['quite_otp_notification', 'Order #5012 will be looked at in five days.', 5012, 'Patrick'],
  ];
  // Ten kinds make three full rounds and three rows more, so index 12 repeats the kind at 2.
  return Array.from({ length: 33 }, (_, index) => {
    const [type, content, order_id, name] = kinds[index % kinds.length];
    const person = name ? client(name) : null;
    // Age grows by 0.9 days a row, so the newest comes first and only the first three are unread.
    // A negative number of days, as in ago(-5), lies in the future.
    return {
      id: 501 + index,
      seller_id: 101,
      type,
      content,
      is_read: index < 3 ? 0 : 1,
      order_id,
      user_id: person?.user_id ?? null,
      first_name: person?.first_name ?? null,
      last_name: person?.last_name ?? null,
      created_at: ago(0.1 + index * 0.9),
      redirect_link: type === 'global' ? new URL('/services/help/writing-offers', file('')).href : '',
      quite_otp: order_id === 5011 ? 1 : 0,
      quite_otp_automation_date: order_id === 5012 ? ago(-5) : null,
    };
  });
}
