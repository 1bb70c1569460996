import type { ChatMessage } from '@/core/records';
import { useList } from '@/core/store';
import { PhoneIcon } from '@/icons';

import { useOpenOrder } from '../openOrder';

import { Attachments } from './Attachments';
import { Author } from './Author';
import { MessageBody } from './MessageBody';
import { ProjectCard } from './ProjectCard';
import { asksForCall, asksForOffer, opensOrder } from './rules';
import { SmallButton } from './SmallButton';

interface Props {
  row: ChatMessage;
  isFirst: boolean;
}

export function MessageRow({ row, isFirst }: Props) {
  const { order, state, createOffer, showCallModal } = useOpenOrder();
  const isMasked = useList(
    (list) => list.suspendOrderActions && list.suspendOrderActionType === 'subscription',
  );

  return (
    <Author row={row} from={row.message_from === 'B' ? 'client' : 'seller'}>
      <MessageBody row={row} isMasked={isMasked} />
      {isFirst && order && opensOrder(row, order) && <ProjectCard order={order} isMasked={isMasked} />}
      {showCallModal && asksForCall(row) && (
        <SmallButton
          label="Click to call"
          icon={<PhoneIcon width={14} height={14} filledColor="black" />}
          onPress={showCallModal}
        />
      )}
      {createOffer && asksForOffer(row) && (
        <SmallButton
          label={`Make ${state.offerList.length ? 'Another' : 'An'} Offer`}
          onPress={createOffer}
        />
      )}
      {!isMasked && row.chat_img ? <Attachments attachment={row.chat_img} /> : null}
    </Author>
  );
}
