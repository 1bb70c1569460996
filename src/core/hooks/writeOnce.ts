import { accepted, isAnswered, type Id, type Response, type ServerReply } from '@/core/api';
import { COMMON_FAILURE, ShowMessage } from '@/core/notices';

import {
  afterSilence,
  ask,
  keyOf,
  unanswered,
  whatBecameOf,
  whileUnderWay,
  type Unanswered,
} from './unanswered';

type Reply<Result> = Response<ServerReply<Result>>;

interface Question<Trace> {
  /** Asks the server whether this has arrived. Nothing means that nobody can tell. */
  hasArrived: (trace: Trace) => Promise<boolean | undefined>;
  /** Called and waited for as soon as that is known, whether by its answer or later: then it is forgotten. */
  onArrival?: (trace: Trace) => unknown;
}

export interface Write<Result = unknown, Trace = undefined> extends Question<Trace> {
  /** Tells several things apart that go out together. */
  part?: Id;
  /** What is written. Only the same again counts as done when it turns out that the first has arrived. */
  content: unknown;
  write: () => Promise<Reply<Result> | undefined>;
  /**
   * With it the write is remembered on the device too, so that it isn't written twice after the app was ended
   * in the middle. It is all that `hasArrived` gets to know then. No secrets, here or in the content.
   */
  trace?: Trace;
  /** Told where the server says nothing else. */
  failure?: string;
  /** Takes the place of telling the seller that the server has refused. */
  onRefusal?: (reply: Reply<Result>) => unknown;
}

/** A question that needs no trace knows by itself what it asks about. */
const asked = <Trace>(write: Unanswered, { hasArrived }: Question<Trace>) =>
  write.hasArrived ?? (() => hasArrived(write.trace as Trace));

/**
 * Writes what must not be written twice. On a bad line the answer gets lost more often than what was sent, so
 * whoever tries again asks first. It gives something when the server has it, with its reply if that came, and
 * nothing when the seller has been told why not.
 */
export async function writeOnce<Result, Trace>(what: string, its: Write<Result, Trace>) {
  const { write, onArrival, failure = COMMON_FAILURE } = its;
  const key = await keyOf(its.part === undefined ? what : `${what}, ${its.part}`);
  const content = JSON.stringify(its.content);

  const before = await unanswered.recall(key);
  if (before) {
    const arrived = await whatBecameOf(before, asked(before, its));
    if (arrived === undefined) return void ShowMessage.message(failure);
    if (arrived) await onArrival?.(before.trace as Trace);
    await unanswered.forget(key);
    if (arrived && before.content === content) return {};
    if (arrived) {
      ShowMessage.message(
        'What you sent before has arrived after all. Please check it before you send this.',
      );
      return undefined;
    }
  }

  const trace = its.trace as Trace;
  const now: Unanswered = {
    content,
    trace,
    until: whileUnderWay(),
    hasArrived: trace === undefined ? () => its.hasArrived(trace) : undefined,
  };
  const begun = Date.now();
  await unanswered.remember(key, now);
  const reply = await write();
  if (!isAnswered(reply)) {
    await unanswered.remember(key, { ...now, until: afterSilence(begun) });
    if (!(await ask(() => its.hasArrived(trace)))) return void accepted(reply, failure);
  } else if (!reply.data?.success) {
    await unanswered.forget(key);
    return void (its.onRefusal ? its.onRefusal(reply) : accepted(reply, failure));
  }
  await onArrival?.(trace);
  await unanswered.forget(key);
  return isAnswered(reply) ? { reply } : {};
}

/**
 * Asks about a write whose answer was lost, and writes nothing. Gives its trace as long as it isn't known to
 * have arrived.
 */
export async function lookBack<Trace>(what: string, its: Question<Trace>) {
  const key = await keyOf(what);
  const before = await unanswered.recall(key);
  if (!before || !(await ask(asked(before, its)))) return before?.trace as Trace | undefined;
  await its.onArrival?.(before.trace as Trace);
  await unanswered.forget(key);
  return undefined;
}
