import { accepted, isAnswered, type Response, type ServerReply } from '@/core/api';
import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import { getSeller } from '@/core/store';

type Reply<Result> = Response<ServerReply<Result>> | undefined;

export interface Write<Result = unknown> {
  /** What is written. Only the same again counts as done when it turns out that the first has arrived. */
  content: unknown;
  write: () => Promise<Reply<Result>>;
  /** Asks the server whether this has arrived. Nothing means that nobody can tell. */
  hasArrived: () => Promise<boolean | undefined>;
  /** Told where the server says nothing else. */
  failure?: string;
}

interface Lost {
  content: string;
  hasArrived: Write['hasArrived'];
}

/** Writes whose answer was lost, until it is known what became of them. They outlive their screens. */
const lost = new Map<string, Lost>();

const answerTo = ({ hasArrived }: Lost) =>
  hasArrived().catch((error) => {
    ShowMessage.consoleError(error);
    return undefined;
  });

/**
 * Writes what must not be written twice. On a bad line the answer gets lost more often than what was sent, so
 * whoever tries again asks first. It gives something when the server has it, with its reply if that came, and
 * nothing when the seller has been told why not.
 */
export async function writeOnce<Result>(
  what: string,
  { content, write, hasArrived, failure = COMMON_FAILURE }: Write<Result>,
) {
  // The server may have signed the seller out with the answer that got lost.
  const key = `${getSeller()?.seller_id} ${what}`;
  const now: Lost = { content: JSON.stringify(content), hasArrived };

  const before = lost.get(key);
  if (before) {
    const arrived = await answerTo(before);
    if (arrived === undefined) return void ShowMessage.message(failure);
    lost.delete(key);
    if (arrived && before.content === now.content) return {};
    if (arrived) {
      ShowMessage.message(
        'What you sent before has arrived after all. Please check it before you send this.',
      );
      return undefined;
    }
  }

  lost.set(key, now);
  const reply = await write();
  const isKnown = isAnswered(reply) || (await answerTo(now)) === true;
  if (isKnown) lost.delete(key);
  if (isKnown && !isAnswered(reply)) return {};
  return accepted(reply, failure) ? { reply } : undefined;
}
