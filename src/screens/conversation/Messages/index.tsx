/*
 * Picks what the chat shows from the state of the open order: an empty page, a placeholder that
 * can load again, or the conversation itself. In the conversation the notices stand on top, the
 * messages fill the middle with the project bar over them, and the answer box sits at the foot.
 * The bar reports its height into state here, and the message area gets that height back as the
 * space that is covered. Each part works on the one conversation object handed in.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { colors } from '@/core/theme';
import { isSoldArtwork } from '@/domain/orderFacts';
import { useOpenOrder } from '@/screens/openOrder';
import { EmptyPage, KeyboardSpace, ScreenFoot, useKeyboardShown } from '@/widgets';
import { messageBoxHeight } from '@/widgets/writing';

import { Answer } from './answer';
import type { Conversation } from './createConversation';
import { MessageArea } from './MessageArea';
import { OrderNotices } from './notices';
import { NotLoaded } from './NotLoaded';
import { ProjectBar } from './ProjectBar';

/** The chat of an order. */
export function Messages({ conversation }: { conversation: Conversation }) {
  const { order, isReady, state, reload } = useOpenOrder();
  const keyboardVisible = useKeyboardShown();
  // Undefined until the bar has been measured, and the messages wait for that. The last height is
  // kept while the keyboard hides the bar, so the messages stay mounted and only their covered
  // space drops to 0.
  const [barHeight, setBarHeight] = useState<number>();
  const hasBar = !keyboardVisible && !isSoldArtwork(order);

  function retry() {
    void reload();
    // Messages are asked for again only if their newest page failed; a load that is running or
    // done is left alone.
    if (conversation.current().newest === 'failed') void conversation.loadNewest();
  }

  // Only the order tells whether the seller may read what has been written.
  if (!isReady && state === 'empty') return <EmptyPage title="This order doesn't exist or isn't yours." />;
  // An empty box as high as the answer box holds its place, so the layout doesn't jump once the
  // order is there.
  if (!isReady) {
    return (
      <>
        <NotLoaded state={state} reload={retry} />
        <SafeAreaView edges={['bottom']}>
          <View style={styles.answer} />
        </SafeAreaView>
      </>
    );
  }
  return (
    <KeyboardSpace clearOfEdge style={styles.page}>
      <OrderNotices conversation={conversation} keyboardVisible={keyboardVisible} />
      <View style={styles.page}>
        {/* The first message begins below the bar, however high that is. */}
        {(!hasBar || barHeight !== undefined) && (
          <MessageArea
            conversation={conversation}
            keyboardVisible={keyboardVisible}
            covered={hasBar && barHeight ? barHeight : 0}
          />
        )}
        {hasBar && <ProjectBar onHeight={setBarHeight} />}
      </View>
      <ScreenFoot onKeyboard>
        <Answer conversation={conversation} keyboardVisible={keyboardVisible} />
      </ScreenFoot>
    </KeyboardSpace>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  answer: { height: messageBoxHeight },
});
