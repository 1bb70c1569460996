import { MixPanelTrack } from '@/core/analytics';
import type { Id } from '@/core/api';
import { config } from '@/core/config';
import { dayjs } from '@/core/dates';
import { openOrTell } from '@/core/helpers';
import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import type { OrderEvent } from '@/core/records';
import { getSeller } from '@/core/store';

import { agreedTime, minutesOf, momentsOf } from './times';

type Action =
  'View Event' | 'Add to Calendar' | 'Add to Google Calendar' | 'Create Event' | 'Generate Google Meet Link';

export interface Order {
  orderId: Id;
  userId: Id | undefined;
}

/** A link is asked for before there is a meeting. */
export function trackMeeting({ orderId, userId }: Order, action: Action, meeting?: OrderEvent) {
  MixPanelTrack.scheduleMeetingEvents(
    getSeller()?.seller_id,
    userId,
    orderId,
    meeting?.title ?? '',
    (meeting ? agreedTime(meeting.start_date) : dayjs())?.format('YYYY-MM-DD hh:mm a'),
    meeting ? minutesOf(meeting) : 0,
    meeting?.meeting_link ?? '',
    meeting?.description ?? '',
    action,
  );
}

/** The page on which an online calendar takes a meeting; nothing for one whose times can't be read. */
export function calendarPage(meeting: OrderEvent) {
  const moments = momentsOf(meeting);
  if (!moments) return undefined;
  const { title, description, meeting_link, location } = meeting;
  const details = `${description ?? ''}${meeting_link ? ` Join the meeting at ${meeting_link}` : ''}`.trim();
  const [text, about, place] = [title, details, location].map((part) => encodeURIComponent(part ?? ''));
  return `${config.calendarUrl}?dates=${moments.stamps}&text=${text}&trp=true&details=${about}&location=${place}`;
}

export function addToGoogleCalendar(order: Order, meeting: OrderEvent) {
  const page = calendarPage(meeting);
  if (!page) return ShowMessage.message(COMMON_FAILURE);
  trackMeeting(order, 'Add to Google Calendar', meeting);
  return openOrTell(page);
}

/** The server keeps a calendar file for each meeting. */
export function openCalendar(order: Order, meeting: OrderEvent) {
  trackMeeting(order, 'Add to Calendar', meeting);
  if (!meeting.event_link) return ShowMessage.message(COMMON_FAILURE);
  return openOrTell(meeting.event_link);
}
