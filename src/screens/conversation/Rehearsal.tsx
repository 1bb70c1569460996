import { startTransition, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ChatMessage } from '@/core/records';
import { useStore } from '@/core/store';

import { HtmlReader } from './rows/HtmlBody';
import { MessageBody } from './rows/MessageBody';
import { bareText } from './rows/messageText';

/** Plain letters: for texts with others, an engine makes each pattern ready once more. */
const sample: ChatMessage = {
  id: 0,
  created_date: '',
  message: '<b>Hello</b> www.quellary.com, hello@quellary.com, https://quellary.com',
};

/**
 * Reads a message with markup and all kinds of links once, out of sight and a moment after the orders have come.
 * What that takes is loaded and built at its first use: otherwise the first order opened waits for it, twice as
 * long as the next.
 */
export function Rehearsal() {
  const ordersAreThere = useStore((state) => state.orderStatusList.length > 0);
  const [stage, setStage] = useState<'before' | 'on' | 'over'>('before');

  useEffect(() => {
    if (!ordersAreThere || stage === 'over') return;
    const next = stage === 'before' ? 'on' : 'over';
    const timer = setTimeout(() => startTransition(() => setStage(next)), 1000);
    return () => clearTimeout(timer);
  }, [ordersAreThere, stage]);

  if (stage !== 'on') return null;
  return (
    <View aria-hidden style={styles.hidden}>
      <HtmlReader>
        <MessageBody row={sample} isMasked={false} text={bareText(sample.message!)} />
      </HtmlReader>
    </View>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
