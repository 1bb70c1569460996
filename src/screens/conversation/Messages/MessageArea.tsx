import { useState, useSyncExternalStore } from 'react';

import { AttachmentModal, imagesOf, linksOf } from '@/screens/attachments';

import type { Conversation } from './createConversation';
import { MessageList } from './MessageList';
import { NotLoaded } from './NotLoaded';

interface Props {
  conversation: Conversation;
  keyboardVisible: boolean;
  /** The height of what floats over the top of the messages. */
  covered: number;
}

/** The messages, or why there are none, and the gallery of their pictures. */
export function MessageArea({ conversation, ...place }: Props) {
  const shown = useSyncExternalStore(conversation.subscribe, conversation.current);
  const [image, setImage] = useState<string>();
  if (shown.newest !== 'there') return <NotLoaded state={shown.newest} reload={conversation.loadNewest} />;

  const rows = [...shown.posted, ...shown.rows];
  const images = () => imagesOf(rows.flatMap(({ chat_img }) => linksOf(chat_img)));
  return (
    <>
      <MessageList
        rows={rows}
        jumps={shown.jumps}
        older={shown.older}
        loadOlder={conversation.loadOlder}
        onImage={setImage}
        {...place}
      />
      {image !== undefined && (
        <AttachmentModal
          visibility
          arrayOfImages={images()}
          index={Math.max(images().indexOf(image), 0)}
          closeAttachmentModal={() => setImage(undefined)}
        />
      )}
    </>
  );
}
