import { MixPanelTrack } from '@/core/analytics';
import { ApiCall, COMMON_FAILURE, rowsOf, type Id, type OffPlatformAnswer } from '@/core/api';
import { useSend } from '@/core/hooks';
import { useIsHere } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import { getSeller } from '@/core/store';

import { doors, type Door } from './doors';

type Action = 'Form View' | 'Form Submit' | 'Form Submit Success';

export function trackCounter(source: Door, orderId: Id, action: Action) {
  const seller = getSeller();
  MixPanelTrack.counterOTP(
    seller?.seller_id,
    action,
    orderId,
    doors[source].path,
    seller?.subscription_role || '',
    seller?.subscribed || '',
  );
}

const countAnswers = async (orderId: Id) => rowsOf(await ApiCall.counterOTPOrderDetail(orderId))?.length;

/** Sends what the seller says about an order, once for each time that they say it. */
export function useCounterAnswer(source: Door, orderId: Id, onSent: () => void) {
  const [send, busy, named] = useSend(`answer about order ${orderId}`, {
    title: `Details on order #${orderId}`,
  });
  const isHere = useIsHere();

  function submit(answer: OffPlatformAnswer) {
    void send(async (once) => {
      trackCounter(source, orderId, 'Form Submit');
      // The same may have been said before: only their number tells whether this one has arrived.
      const before = await countAnswers(orderId);
      if (before === undefined) return ShowMessage.message(named(COMMON_FAILURE));
      const sent = await once({
        content: answer,
        trace: before,
        write: () => ApiCall.counterOTP(answer),
        async hasArrived(known) {
          const now = await countAnswers(orderId);
          // None is ever taken back: with fewer, the server hasn't told.
          return now === undefined || now < known ? undefined : now > known;
        },
      });
      if (!sent) return;
      trackCounter(source, orderId, 'Form Submit Success');
      onSent();
      if (!isHere()) ShowMessage.message('Details Submitted');
    });
  }
  return [submit, busy] as const;
}
