import type { ChatMessage } from '@/core/records';
import { ShowMessageAttachment } from '@/screens/attachments';
import { useOpenOrder } from '@/screens/openOrder';

import { usePanel } from '../panel';

import { Author } from './Author';
import { CallButton } from './CallButton';
import { MessageBody } from './MessageBody';
import { ProjectCard } from './ProjectCard';
import { asksForCall, asksForOffer, opensOrder } from './rules';
import { SmallButton } from './SmallButton';

interface Props {
  row: ChatMessage;
  isFirst: boolean;
  onImage: (link: string) => void;
}

export function MessageRow({ row, isFirst, onImage }: Props) {
  const { order, documents, showPaymentSubscriptionBlock: isMasked } = useOpenOrder();
  const { createOffer } = usePanel();

  return (
    <Author row={row} from={row.message_from === 'B' ? 'client' : 'seller'}>
      <MessageBody row={row} isMasked={isMasked} />
      {isFirst && order && opensOrder(row, order) && <ProjectCard order={order} isMasked={isMasked} />}
      {asksForCall(row) && <CallButton />}
      {createOffer && asksForOffer(row) && (
        <SmallButton label={`Make ${documents.length ? 'Another' : 'An'} Offer`} onPress={createOffer} />
      )}
      {!isMasked && row.chat_img ? (
        <ShowMessageAttachment attachment={row.chat_img} updateImgIndex={onImage} />
      ) : null}
    </Author>
  );
}
