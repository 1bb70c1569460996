import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';

import type { ChatMessage } from '@/core/records';
import { layoutStyles } from '@/core/theme';

import { HtmlReader } from '../rows/HtmlBody';
import { isDay, itemsOf, kindOf, type Item } from '../rows/items';
import { plainText } from '../rows/messageText';
import { Row } from '../rows/Row';

import { keyOf, PAGE_SIZE } from './pages';
import { Top } from './Top';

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
  /** The newest first. */
  rows: ChatMessage[];
  /** Each time it grows, the newest row comes into view. */
  jumps: number;
  older: 'idle' | 'loading' | 'failed';
  loadOlder: () => Promise<void>;
  keyboardVisible: boolean;
  hasBar: boolean;
  onImage: (link: string) => void;
}

export function MessageList({ rows, jumps, keyboardVisible, onImage, ...top }: Props) {
  const list = useRef<FlashListRef<Item>>(null);
  const [firstDay, ...others] = itemsOf(rows);
  // The list holds its place by its first row in view. A day header would be no hold: older rows of its day
  // are put in beneath it. So where there may be older ones, the first header stands outside the rows.
  const mayGrow = rows.length >= PAGE_SIZE;
  const items = mayGrow || !firstDay ? others : [firstDay, ...others];
  const opening = mayGrow ? 0 : 1;

  const isAtEnd = useRef(true);
  const scrollToEnd = () => void list.current?.scrollToEnd({ animated: false });
  const stayAtEnd = () => isAtEnd.current && scrollToEnd();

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
        renderItem={({ item, index }) => <Row item={item} isFirst={index === opening} onImage={onImage} />}
        ListHeaderComponent={<Top {...top} date={mayGrow && isDay(firstDay) ? firstDay.date : undefined} />}
        ListEmptyComponent={NoMessages}
        maintainVisibleContentPosition={{ startRenderingFromBottom: true, autoscrollToBottomThreshold: 0.2 }}
        onStartReached={() => void top.loadOlder()}
        onStartReachedThreshold={1}
        drawDistance={1000}
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
          isAtEnd.current = contentSize.height - contentOffset.y - layoutMeasurement.height < NEAR;
        }}
        // Neither a message box nor a picture that grows may push the newest message out of view.
        onLayout={stayAtEnd}
        onContentSizeChange={stayAtEnd}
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
