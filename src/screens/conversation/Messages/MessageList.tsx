import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';

import { layoutStyles } from '@/core/theme';

import { HtmlReader } from '../rows/HtmlBody';
import { isDay, itemsOf, kindOf, type Item } from '../rows/items';
import { plainText } from '../rows/messageText';
import { Row } from '../rows/Row';

import { OlderMessages } from './OlderMessages';
import { keyOf } from './pages';
import type { Messages } from './useMessages';

/** Rows are used again for others that are built alike. */
function typeOf(item: Item) {
  const kind = kindOf(item);
  if (isDay(item) || kind !== 'message') return kind;
  return `${item.message_from} ${plainText(item.message ?? '') === undefined}`;
}

const NEAR = 50;

const keyOfItem = (item: Item) => (isDay(item) ? item.id : keyOf(item));

const NoMessages = () => (
  <Text style={[layoutStyles.lightTxt, layoutStyles.textCenter]}>There are no messages yet.</Text>
);

interface Props {
  messages: Messages;
  keyboardVisible: boolean;
  /** Something floats over the top of the list. */
  hasBar: boolean;
  onImage: (link: string) => void;
}

export function MessageList({ messages, keyboardVisible, hasBar, onImage }: Props) {
  const list = useRef<FlashListRef<Item>>(null);
  const items = itemsOf([...messages.posted, ...messages.rows]);

  const isAtEnd = useRef(true);
  const scrollToEnd = () => void list.current?.scrollToEnd({ animated: false });

  const { jumps } = messages;
  useEffect(() => {
    if (jumps || keyboardVisible) scrollToEnd();
  }, [jumps, keyboardVisible]);

  return (
    <HtmlReader>
      <FlashList
        ref={list}
        data={items}
        keyExtractor={keyOfItem}
        getItemType={typeOf}
        renderItem={({ item, index }) => <Row item={item} isFirst={index === 1} onImage={onImage} />}
        ListHeaderComponent={<OlderMessages messages={messages} hasBar={hasBar} />}
        ListEmptyComponent={NoMessages}
        maintainVisibleContentPosition={{ startRenderingFromBottom: true, autoscrollToBottomThreshold: 0.2 }}
        onStartReached={() => void messages.loadOlder()}
        onStartReachedThreshold={1}
        drawDistance={1000}
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
          isAtEnd.current = contentSize.height - contentOffset.y - layoutMeasurement.height < NEAR;
        }}
        // A message box that grows mustn't cover the newest message.
        onLayout={() => isAtEnd.current && scrollToEnd()}
        bounces={false}
        decelerationRate="fast"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
    </HtmlReader>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 10 } });
