import { useImperativeHandle, type Ref } from 'react';

import { useSeller } from '@/core/store';
import { useOpenOrder } from '@/screens/openOrder';
import { useDraft } from '@/widgets/writing';

import { KeyWordPopMessage, tipsApply, useKeywordTips } from '../../tips';
import { useCall } from '../../useCall';

export type TipHandle = Pick<ReturnType<typeof useKeywordTips>, 'messageSent'>;

interface Props {
  /** Told when a message has gone out. */
  ref: Ref<TipHandle>;
  paid: boolean;
  artistEmail: string;
}

/** What the words in the message box call up. */
export function Tip({ ref, paid, artistEmail }: Props) {
  const { order, orderId } = useOpenOrder();
  const { canCall } = useCall();
  const [text] = useDraft(orderId);
  const applies = useSeller((seller) => tipsApply(seller, order, paid));
  const { showing, closeTextMessageForKeyword, messageSent } = useKeywordTips({ orderId, text, applies });
  useImperativeHandle(ref, () => ({ messageSent }));

  if (!showing) return null;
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
