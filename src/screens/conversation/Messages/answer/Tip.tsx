import { useList } from '@/core/store';

import { embedded } from '../../embedded';
import { useOpenOrder } from '../../openOrder';
import { KeyWordPopMessage, type useKeywordTips } from '../../tips';

interface Props {
  tips: ReturnType<typeof useKeywordTips>;
  artistEmail: string;
}

export function Tip({ tips: { showing, closeTextMessageForKeyword }, artistEmail }: Props) {
  const { order, orderId, showCallModal } = useOpenOrder();
  const canCall = useList((list) => list.displayNumber) && Boolean(showCallModal && order?.mobile);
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
