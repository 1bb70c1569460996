import { dayText } from '@/core/dates';
import type { OrderDetails, SellerDetails } from '@/core/records';

type Kind = 'shipment' | 'quiet' | 'clock' | 'review';

interface Notice {
  kind: Kind;
  text: string;
  /** The seller can answer the marketplace beneath it. */
  hasForm: boolean;
  hasToggle: boolean;
}

interface Standing {
  /** The client has paid, or bought the artwork that this order sells. */
  paid: boolean;
  /** An artwork isn't fully paid, and the seller has been told in a dialog. */
  showCanvasNudge: boolean;
  /** The order seems to have left the platform. */
  isQuiet: boolean;
  clockAlertDays: number;
  awaitsReview: boolean;
  order: OrderDetails;
  seller: SellerDetails | undefined;
  keyboardVisible: boolean;
  /** The form beneath a notice is open: the notice stays although the keyboard is up. */
  counterModalVisible: boolean;
}

/** What the marketplace wants the seller to know about the order, above its messages. */
export function noticesOf(standing: Standing): Notice[] {
  const { order, seller, keyboardVisible, counterModalVisible } = standing;
  const answers = seller?.artist_type !== 'non_mural';
  const hasRoom = !keyboardVisible || counterModalVisible;
  const notices: Notice[] = [];

  if (standing.showCanvasNudge && !keyboardVisible) {
    notices.push({
      kind: 'shipment',
      text: 'Please proceed with the artwork shipment once the final payment is received from the customer.',
      hasForm: false,
      hasToggle: false,
    });
  }
  if (standing.isQuiet && hasRoom) {
    const orAnswer = answers ? ' or provide status update' : '';
    notices.push({
      kind: 'quiet',
      text: `This order has been marked as Quiet Off-Platform Activity which has been inactive on the platform. Please bring the conversation back to the platform${orAnswer}.`,
      hasForm: answers,
      hasToggle: answers,
    });
  }
  if (standing.clockAlertDays > 0 && !standing.paid && hasRoom) {
    const orAnswer = answers
      ? ' If you can\'t do this for a genuine reason or this is incorrectly marked, click "submit details" for a manual review preemptively.'
      : '';
    notices.push({
      kind: 'clock',
      text: `This order was marked as off-platform by our system. There's no impact on your account right now, but please return to the platform within 1 day to avoid affecting the Quiet Off-platform counter.${orAnswer}`,
      hasForm: answers,
      hasToggle: answers,
    });
  }
  if (standing.clockAlertDays === 0 && standing.awaitsReview && !standing.paid && !keyboardVisible) {
    const day = dayText(order.quite_otp_automation_date);
    notices.push({
      kind: 'review',
      text: `Hi ${(seller?.first_name ?? '').trim()}. This order has been marked by admin/system for reviewing further info on ${day}. Until then, your account/ new leads are not affected by this order.`,
      hasForm: false,
      hasToggle: true,
    });
  }
  return notices;
}
