import { dayjs, serverDate, type Dayjs } from '@/core/dates';
import type { PayoutTimeline } from '@/core/records';

const fromSeconds = (time: number | null | undefined) =>
  time === null || time === undefined ? null : dayjs.unix(time);

export interface Times {
  paid: Dayjs | null;
  /** The marketplace can pass the money on. */
  available: Dayjs | null;
  held: Dayjs | null;
  released: Dayjs | null;
  sent: Dayjs | null;
  /** When the seller's bank should have it. */
  arrives: Dayjs | null;
}

/** Null where a time isn't known. */
export const timesOf = ({
  balance_availability: balance,
  invoiceDetail: escrow,
  payout_availability: payout,
}: PayoutTimeline): Times => ({
  paid: fromSeconds(balance?.created),
  available: fromSeconds(balance?.available_on),
  held: serverDate(escrow?.hold_at),
  released: serverDate(escrow?.approved_at),
  sent: fromSeconds(payout?.created),
  arrives: fromSeconds(payout?.arrival_date),
});

export const shownTime = (time: Dayjs) => time.format('DD MMM YYYY, hh:mm a');
