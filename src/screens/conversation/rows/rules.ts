import { calendarDaysSince, dayjs, formatDate, serverDate } from '@/core/dates';
import type { ChatMessage, OrderDetails } from '@/core/records';
import { callOutcome } from '@/domain/callOutcome';
import { isPresent, isSoldArtwork } from '@/domain/orderFacts';

export function dayLabel(date: string, today: string) {
  const day = serverDate(date);
  if (!day) return '';
  const days = calendarDaysSince(day, dayjs(today).toDate());
  return days === 0 ? 'Today' : days === 1 ? 'Yesterday' : day.format('DD-MMM-YYYY');
}

const days = new Map<string, string>();

/** As a message's day is told with it. Many share one, and reading dates is slow. */
function dayOf({ created_date }: ChatMessage, today: string) {
  const date = (created_date ?? '').slice(0, 10);
  const key = `${date} ${today}`;
  const known = days.get(key) ?? dayLabel(date, today);
  days.set(key, known);
  return known;
}

interface Told {
  name: string;
  /** As `timeOf` gives it. */
  time: string;
  today: string;
  words?: string;
}

/** A message in one sentence, for people who hear it: "Hannah W, Today, 10:03 AM: Hello". */
export function saidOf(row: ChatMessage, { name, time, today, words }: Told) {
  const head = [name.trim(), dayOf(row, today), time].filter(Boolean).join(', ');
  return words ? `${head}: ${words}` : head;
}

/** What may be an address is one that can be pressed. */
const MAY_BE_LINK = /\S[.@:]\S/;

export const holdsNoLink = (text: string) => !MAY_BE_LINK.test(text);

export const timeOf = ({ created_date }: ChatMessage) => formatDate(created_date, 'h:mm A');

/** Whether the client has seen a message, by its own mark or that of its copy by mail. */
export function deliveryMark({ message_from, is_read, event_status }: ChatMessage) {
  if (message_from !== 'S') return undefined;
  if (is_read !== 0 || event_status === 'Opened') return 'read';
  return !event_status || event_status === 'Bounced' ? 'sent' : undefined;
}

/** The message with which an order began says what the project is about, unless a job does. */
export const opensOrder = (row: ChatMessage, order: OrderDetails | undefined) =>
  order !== undefined &&
  Boolean(row.message) &&
  row.created_date === order.created_date &&
  !isSoldArtwork(order) &&
  (!isPresent(order.job_id) || order.type_of_order === 'send_message');

const CALL_ME =
  'lets chat about our upcoming project! Give me a call using the Quellary call feature. Click the phone icon and follow the simple directions to connect';
const SEND_OFFER = 'please send me an offer for this project. I am looking forward to it';

export const asksForCall = ({ message }: ChatMessage) => Boolean(message?.includes(CALL_ME));
export const asksForOffer = ({ message }: ChatMessage) => Boolean(message?.includes(SEND_OFFER));

function callDuration(duration: ChatMessage['call_duration']) {
  const seconds = Math.floor(duration ?? 0);
  if (!(seconds > 0)) return '';
  const rest = `${seconds % 60} secs`;
  if (seconds < 60) return rest;
  const minutes = `${Math.floor(seconds / 60) % 60} mins ${rest}`;
  return seconds < 3600 ? minutes : `${Math.floor(seconds / 3600)} hr ${minutes}`;
}

/** One line on how a call went, or nothing when that isn't known. */
export function callText(call: ChatMessage) {
  const { call_status, call_duration } = call;
  if (call_status === 'completed') {
    const duration = callDuration(call_duration);
    return `Voice Call at ${timeOf(call)}${duration && `  (Duration: ${duration})`}`;
  }
  const outcome = callOutcome(call_status);
  return outcome && `Voice Call ${outcome} at ${timeOf(call)}`;
}
