import { useImperativeHandle, type Ref } from 'react';

import { useList } from '@/core/store';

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
  const applies = useList((list) => tipsApply(list.sellerDetails[0], order, paid));
  const { showing, closeTextMessageForKeyword, messageSent } = useKeywordTips({ orderId, text, applies });
  const canCall = useList((list) => list.displayNumber) && Boolean(showCallModal && order?.mobile);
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
