/*
 * Turns a payout timeline into the steps that are drawn from top to bottom. `stepsOf` answers an
 * empty timeline with three completed transfer steps; for others it works out the stage once and
 * gives it to the escrow and payout helpers, so that their marks agree. Nothing here reads the
 * clock: the caller passes `now`, and should use the same one for the notice.
 */
import type { Dayjs } from '@/core/dates';
import type { PayoutTimeline } from '@/core/records';

import { failureOf, hasArrived, isBankTransfer, isInEscrow, Stage, stageOf } from './stage';
import { shownTime, timesOf } from './times';

export type Mark = 'completed' | 'active' | 'pending';

export interface Step {
  title: string;
  /**
   * Independent of `reached`: an active step may be drawn pale or in full.
   */
  mark: Mark;
  /** Those that lie ahead are drawn paler. */
  reached: boolean;
  /** When it happened or will. */
  time?: string;
  text: string;
  /** Ends the text, in heavier type. */
  date?: string;
  hint?: string;
  failure?: string;
}

const CONTACT = 'If you have not received the payment yet, please contact support.';
const HELD =
  'Payment is currently in Quellary Pay (escrow). This will be released by the customer at the artist\'s request. Please use the "Request to Release Payment" button.';
const WAS_HELD = 'Payment was held in Quellary Pay (escrow).';
const RELEASED = 'Customer has released the payment.';

const timeOf = (time: Dayjs | null) => (time ? shownTime(time) : undefined);

const done = { mark: 'completed', reached: true } as const;

const transferSteps = (paidOn: Dayjs | null): Step[] => [
  { ...done, title: 'Paid By Customer', text: 'Customer has made the payment' },
  {
    ...done,
    title: 'Amount received by Quellary',
    text: 'Quellary bank has received the payment amount.',
  },
  {
    ...done,
    title: "Payment sent to Artist's bank account",
    time: timeOf(paidOn),
    text: "Quellary has sent the payment to artist's bank account",
    hint: paidOn ? CONTACT : undefined,
  },
];

function escrowSteps(timeline: PayoutTimeline, stage: Stage): Step[] {
  const { held, released } = timesOf(timeline);
  // Two steps need both times. They share one mark, so a release dated in the future leaves both
  // active while the stage is still held.
  if (held && released) {
    const mark = stage === Stage.held ? 'active' : 'completed';
    return [
      {
        mark,
        reached: true,
        title: 'Customer Payment in Quellary Pay (escrow)',
        time: shownTime(held),
        text: stage === Stage.held ? HELD : WAS_HELD,
      },
      { mark, reached: true, title: 'Customer Released Payment', time: shownTime(released), text: RELEASED },
    ];
  }
  // With one time or none there is a single step, dated by the release if that is known, else by
  // the hold.
  const known = released ?? held;
  const state = !isInEscrow(timeline)
    ? 'Hold/Release'
    : timeline.invoiceDetail?.is_approved === 1
      ? 'Released Payment'
      : 'Payment in Quellary Pay (escrow)';
  // While held, the step is active but not reached, so its words are pale. Once released it is
  // completed and reached.
  return [
    {
      title: `Customer ${state} payment`,
      mark: stage !== Stage.held && known ? 'completed' : 'active',
      reached: stage >= Stage.released,
      time: timeOf(known),
      text: released ? RELEASED : HELD,
    },
  ];
}

function payoutStep(timeline: PayoutTimeline, stage: Stage, now: Date): Step {
  const { sent, arrives } = timesOf(timeline);
  const isSent = stage === Stage.sent;
  // A payout made before the release doesn't count as sent, so its failure isn't shown either. An
  // empty message still means a failure, which is why the check below compares with undefined.
  const failure = isSent ? failureOf(timeline) : undefined;
  // Arrival is tested before the stage: a payout whose arrival date has passed is completed even
  // without a release, though its words stay pale because `reached` follows the stage.
  return {
    title: "Payment sent to Artist's bank account via Stripe",
    mark: hasArrived(timeline, now) ? 'completed' : isSent ? 'active' : 'pending',
    reached: isSent,
    time: timeOf(sent),
    text: `Quellary has sent the payment to artist's bank account via stripe ${
      arrives ? 'and the estimated date for arrival is ' : ''
    }`,
    date: timeOf(arrives),
    hint: arrives ? CONTACT : undefined,
    failure: failure === undefined ? undefined : `Payment Failed:  ${failure} Please Contact Support`,
  };
}

/** The way of a payment from the client to the seller's bank. `paidOn` is when a bank transfer was made. */
export function stepsOf(timeline: PayoutTimeline, paidOn: Dayjs | null, now: Date): Step[] {
  // Has to come first: `stageOf` calls an empty timeline sent, and the steps below would then show
  // an active escrow step for a payment that never went through it.
  if (isBankTransfer(timeline)) return transferSteps(paidOn);
  const stage = stageOf(timeline, now);
  const { paid, available } = timesOf(timeline);
  const about = timeline.invoiceDetail?.description;
  return [
    {
      ...done,
      title: 'Paid By Customer',
      time: timeOf(paid),
      text: `Customer has made the payment ${about ? `for "${about}"` : ''}`,
    },
    ...escrowSteps(timeline, stage),
    {
      title: 'Amount received by Quellary',
      mark: stage === Stage.sent ? 'completed' : stage === Stage.released ? 'active' : 'pending',
      reached: stage === Stage.sent,
      time: available ? `Estimated Date: ${shownTime(available)}` : undefined,
      text: 'Quellary bank has received the payment amount.',
    },
    payoutStep(timeline, stage, now),
  ];
}
