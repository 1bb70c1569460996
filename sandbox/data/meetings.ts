/*
 * Gives a single calendar entry for order 5003 of seller 101, one hour long and three days ahead
 * of the given moment.
 */
import type { OrderEvent } from '../../src/core/records';
import { DAY, HOUR, stamp } from '../clock';

type Meeting = OrderEvent & { id: number; seller_id: number };

export function meetings(now: Date, file: (name: string) => string): Meeting[] {
  // Kept in milliseconds, so the end is found by adding an hour before formatting.
  const begin = now.getTime() + 3 * DAY;
  return [
    {
      id: 671,
      order_id: 5003,
      seller_id: 101,
      title: 'Meeting with Lucía B',
      description: 'Look at the wall together.',
      start_date: stamp(begin).slice(0, 16),
      end_date: stamp(begin + HOUR).slice(0, 16),
      location: '12 River Street, Melbourne',
      meeting_link: null,
      event_link: file('samples/site visit.ics'),
      created_by: 'seller',
    },
  ];
}
