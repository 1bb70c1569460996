import { createListeners } from '@/core/listeners';
import { COMMON_FAILURE, earlierNotice, ShowMessage } from '@/core/notices';
import { sessionNumber } from '@/core/session';

/** A place from which something can be sent, with what that is. It is listed while its screen is open. */
type Button = object;
const open = new Map<Button, string>();

interface Sending {
  what: string;
  record: string;
  /** Those that were open for it when it began. */
  buttons: Button[];
  /** Counts even after all of them have closed. */
  outlasts: boolean;
  ended: Promise<unknown>;
}

const running = new Set<Sending>();
const { subscribe, tell } = createListeners();

export { subscribe };

/** What was sent from a form that the seller has left goes on, but holds back nobody who opens it anew. */
const holdsBack = ({ what, buttons, outlasts }: Sending) =>
  outlasts || buttons.some((button) => open.get(button) === what);

export const isBusy = (what: string) =>
  [...running].some((sending) => sending.what === what && holdsBack(sending));

/** Lists a button, and gives what takes it off the list. */
export function opened(button: Button, what: string) {
  const change = (isOpen: boolean) => {
    if (isOpen) open.set(button, what);
    else open.delete(button);
    if (running.size) tell();
  };
  change(true);
  return () => change(false);
}

interface Options<Result> {
  what: string;
  record: string;
  outlasts: boolean;
  task: (outlast: () => void) => Promise<Result>;
}

export async function sendOnce<Result>(button: Button, { what, record, outlasts, task }: Options<Result>) {
  if (isBusy(what)) return undefined;
  const pressed = sessionNumber();
  const takeBack = earlierNotice();
  const before = [...running].filter((other) => other.record === record && other.what !== what);
  const sending: Sending = {
    what,
    record,
    buttons: [button, ...[...open.keys()].filter((other) => open.get(other) === what)],
    outlasts,
    ended: Promise.resolve(),
  };
  const turn = Promise.all(before.map(({ ended }) => ended)).then(() =>
    // What still waits when the seller signs out must not be written in the name of the next.
    pressed === sessionNumber() ? task(() => (sending.outlasts = true)) : undefined,
  );
  sending.ended = turn.catch(() => undefined);
  running.add(sending);
  tell();
  try {
    const result = await turn;
    takeBack();
    return result;
  } catch (error) {
    ShowMessage.consoleError(error);
    ShowMessage.message(COMMON_FAILURE);
    return undefined;
  } finally {
    running.delete(sending);
    tell();
  }
}
