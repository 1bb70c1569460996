import type { ChatMessage } from '@/core/records';

/** A message as the conversation will keep it. */
export interface Written {
  message: string;
  chat_img: string;
}

/** What finds a message that was sent without hearing of its number. */
export interface Sent extends Written {
  /** The newest message that stood there before. */
  after: number;
  /** So many of the same words had gone out behind that one already. */
  alike: number;
}

/** Neither a call nor a notice. These are counted apart. */
export const isMessage = ({ notification_id, call_id }: ChatMessage) =>
  (notification_id ?? call_id ?? null) === null;

export const newestOf = (rows: ChatMessage[]) =>
  rows.filter(isMessage).reduce((newest, { id }) => Math.max(newest, id), 0);

/** The server may keep line breaks and signs in its own way. */
const words = (text: ChatMessage['message']) => (text ?? '').replace(/<br\s*\/?>|&#?\w+;|[\s&<>"']/gi, '');

export const isAlike = (row: ChatMessage, { message, chat_img }: Written) =>
  isMessage(row) &&
  row.message_from === 'S' &&
  words(row.message) === words(message) &&
  (row.chat_img ?? '') === chat_img;

export function standsAmong(rows: ChatMessage[], sent: Sent) {
  const found = rows.filter((row) => row.id > sent.after && isAlike(row, sent));
  return new Set(found.map(({ id }) => id)).size > sent.alike;
}
