import type { ChatMessage } from '@/core/records';
import { PhoneIcon } from '@/icons';
import { ShowMessageAttachment } from '@/screens/attachments';
import { useOpenOrder } from '@/screens/openOrder';
import { Boundary } from '@/widgets';

import { usePanel } from '../panel';
import { useCall } from '../useCall';

import { Author } from './Author';
import { MessageBody } from './MessageBody';
import { bareText, wordsOf } from './messageText';
import { ProjectCard } from './ProjectCard';
import { asksForCall, asksForOffer, holdsNoLink, opensOrder } from './rules';
import { SmallButton } from './SmallButton';

/** Beneath the words with which a client asks for a call, as long as one is possible. */
function CallButton() {
  const { canCall, showCallModal } = useCall();
  if (!canCall) return null;
  return (
    <SmallButton
      label="Click to call"
      icon={<PhoneIcon width={14} height={14} filledColor="black" />}
      width={150}
      onPress={showCallModal}
    />
  );
}

interface Props {
  row: ChatMessage;
  isFirst: boolean;
  today: string;
  onImage: (link: string) => void;
}

export function MessageRow({ row, isFirst, today, onImage }: Props) {
  const { order, documents, isOutsideMembership: isMasked } = useOpenOrder();
  const { createOffer } = usePanel();
  const text = !isMasked && row.message ? bareText(row.message) : undefined;
  const tellsProject = isFirst && order && opensOrder(row, order);
  const wantsCall = asksForCall(row);
  const makeOffer = asksForOffer(row) ? createOffer : undefined;
  const isWordsOnly = text && !row.chat_img && !tellsProject && !wantsCall && !makeOffer && holdsNoLink(text);
  // Clients write what they like: one message that can't be drawn mustn't take all others along.
  const bareWords = () => <MessageBody row={row} isMasked={isMasked} text={wordsOf(row.message ?? '')} />;

  return (
    <Author
      row={row}
      from={row.message_from === 'B' ? 'client' : 'seller'}
      today={today}
      words={isWordsOnly ? text : undefined}
    >
      <Boundary of={row} fallback={bareWords}>
        <MessageBody row={row} isMasked={isMasked} text={text} />
        {tellsProject && <ProjectCard order={order} isMasked={isMasked} />}
        {wantsCall && <CallButton />}
        {makeOffer && (
          <SmallButton label={`Make ${documents.length ? 'Another' : 'An'} Offer`} onPress={makeOffer} />
        )}
        {!isMasked && row.chat_img ? (
          <ShowMessageAttachment attachment={row.chat_img} updateImgIndex={onImage} />
        ) : null}
      </Boundary>
    </Author>
  );
}
