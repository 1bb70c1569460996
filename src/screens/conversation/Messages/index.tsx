import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';
import { isSoldArtwork } from '@/domain/orderFacts';
import { AttachmentModal, imagesOf, linksOf } from '@/screens/attachments';
import { EmptyState, KeyboardSpace, Loader, useKeyboardShown } from '@/widgets';

import { useOpenOrder } from '../openOrder';

import { Answer } from './answer';
import { MessageList } from './MessageList';
import { OrderNotices } from './notices';
import { ProjectBar } from './ProjectBar';
import type { Messages as Loaded } from './useMessages';

const NotLoaded = ({ retry }: { retry: () => void }) => (
  <EmptyState
    title="This conversation couldn't be loaded"
    text="Please check your connection."
    onRetry={retry}
  />
);

/** The chat of an order. */
export function Messages({ messages }: { messages: Loaded }) {
  const { order, state } = useOpenOrder();
  const keyboardVisible = useKeyboardShown();
  const [image, setImage] = useState<string>();

  const isLoading = !state.isReady && state.loading !== 'failed';
  if (isLoading || (messages.newest === 'loading' && !messages.rows.length)) return <Loader />;
  // Only the order tells whether the seller may read what has been written.
  if (!state.isReady) return <NotLoaded retry={state.reload} />;

  const images = imagesOf(
    [...messages.posted, ...messages.rows].flatMap(({ chat_img }) => linksOf(chat_img)),
  );
  const hasBar = !keyboardVisible && !isSoldArtwork(order);
  return (
    <KeyboardSpace style={styles.page}>
      <OrderNotices keyboardVisible={keyboardVisible} />
      <View style={styles.page}>
        {messages.newest === 'failed' ? (
          <NotLoaded retry={() => void messages.loadNewest()} />
        ) : (
          <MessageList
            messages={messages}
            keyboardVisible={keyboardVisible}
            hasBar={hasBar}
            onImage={setImage}
          />
        )}
        {hasBar && <ProjectBar />}
      </View>
      <Answer messages={messages} keyboardVisible={keyboardVisible} />
      {image !== undefined && (
        <AttachmentModal
          visibility
          arrayOfImages={images}
          index={Math.max(images.indexOf(image), 0)}
          closeAttachmentModal={() => setImage(undefined)}
        />
      )}
    </KeyboardSpace>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
