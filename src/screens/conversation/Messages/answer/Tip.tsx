import { useImperativeHandle, type Ref } from 'react';

import { useSeller, useStore } from '@/core/store';

import { embedded } from '../../embedded';
import { useOpenOrder } from '../../openOrder';
import { useDraft } from '../../sending';
import { KeyWordPopMessage, tipsApply, useKeywordTips } from '../../tips';

export type TipHandle = Pick<ReturnType<typeof useKeywordTips>, 'messageSent'>;

interface Props {
  /** Told when a message has gone out. */
  ref: Ref<TipHandle>;
  paid: boolean;
  artistEmail: string;
}

/** What the words in the message box call up. */
export function Tip({ ref, paid, artistEmail }: Props) {
  const { order, orderId, showCallModal } = useOpenOrder();
  const [text] = useDraft(orderId);
  const applies = useSeller((seller) => tipsApply(seller, order, paid));
  const { showing, closeTextMessageForKeyword, messageSent } = useKeywordTips({ orderId, text, applies });
  const canCall = useStore((state) => state.displayNumber) && Boolean(showCallModal && order?.mobile);
  useImperativeHandle(ref, () => ({ messageSent }));

  if (!showing || (showing === 'meeting' && !embedded.CalendarInviteModal)) return null;
  return (
    <KeyWordPopMessage
      keywordType={showing}
      closeMessage={closeTextMessageForKeyword}
      orderId={orderId}
      isCallEnabled={canCall}
      sellerEmailId={artistEmail}
    />
  );
}
