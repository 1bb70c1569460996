import type { Dayjs } from '@/core/dates';
import type { PayoutTimeline } from '@/core/records';
import { colors } from '@/core/theme';

import { timesOf } from './times';

export enum Stage {
  paid = 1,
  held,
  released,
  sent,
}

const isEmpty = (record: object | null | undefined) => !record || Object.keys(record).length === 0;

/** A payment that didn't go through escrow: nothing is known of its way. */
export const isBankTransfer = (timeline: PayoutTimeline) => isEmpty(timeline);

/** Whether escrow knows the payment. */
export const isInEscrow = ({ invoiceDetail }: PayoutTimeline) => !isEmpty(invoiceDetail);

const hasPassed = (time: Dayjs | null, now: Date) => time !== null && time.isBefore(now);

/** A phone may be behind the server, to which the client has said so. */
function isReleased(timeline: PayoutTimeline, now: Date) {
  const { released } = timesOf(timeline);
  const isSaid = released !== null && timeline.invoiceDetail?.is_approved === 1;
  return isSaid || hasPassed(released, now);
}

/** How far a payment has come. What was paid out before its release counts from there on only. */
export function stageOf(timeline: PayoutTimeline, now: Date) {
  if (isBankTransfer(timeline)) return Stage.sent;
  if (!isReleased(timeline, now)) return isInEscrow(timeline) ? Stage.held : Stage.paid;
  return timeline.payout_availability || hasPassed(timesOf(timeline).available, now)
    ? Stage.sent
    : Stage.released;
}

export const hasArrived = (timeline: PayoutTimeline, now: Date) =>
  isBankTransfer(timeline) || hasPassed(timesOf(timeline).arrives, now);

/** Why the bank has sent the money back, if it has. */
export const failureOf = ({ payout_availability: payout }: PayoutTimeline) =>
  payout?.status === 'failed' ? (payout.failure_message ?? '') : undefined;

interface Notice {
  ground: string;
  title: string;
  text?: string;
  isFailure?: boolean;
}

/** What the stage means to the seller. */
export function noticeOf(timeline: PayoutTimeline, now: Date): Notice {
  const stage = stageOf(timeline, now);
  if (stage === Stage.paid) {
    return {
      ground: colors.mintColor,
      title: 'Congratulations! Customer made the payment with QLY Stripe account.',
      text: 'To release this payment in your account request user to release the payment!',
    };
  }
  if (stage === Stage.held) {
    return {
      ground: colors.sungoldColor,
      title: `Customer ${timeline.invoiceDetail?.is_approved === 1 ? 'released' : 'hold'} the payment.`,
      text: 'Payment has been received and is currently in Quellary escrow. This will be released by client at your request.',
    };
  }
  if (stage === Stage.released) {
    return {
      ground: colors.lemonColor,
      title: 'Awesome! You will receive the payment shortly.',
      text: 'The amount will be sent to your bank account soon.',
    };
  }
  const failure = failureOf(timeline);
  if (failure !== undefined) {
    return {
      ground: colors.customRed,
      title: `Paymnet has Failed. ${failure} Please contact Support.`,
      isFailure: true,
    };
  }
  const end = hasArrived(timeline, now) ? '.' : ", you'll recieve the payment in few days.";
  return {
    ground: colors.pearColor,
    title: `Congratulations! Payment has been processed to your account ${end}`,
  };
}
