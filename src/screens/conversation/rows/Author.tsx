import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { ChatMessage } from '@/core/records';
import { useSeller } from '@/core/store';
import { colors, fonts } from '@/core/theme';
import { clientName } from '@/domain/clientName';
import { useOpenOrder } from '@/screens/openOrder';
import { ChatProfileImg } from '@/widgets';

import { Ticks } from './marks';
import { deliveryMark, saidOf, timeOf } from './rules';

interface Props {
  row: ChatMessage;
  from: 'client' | 'seller';
  today: string;
  /** All that the message holds, if it is nothing but words: then it is heard as one thing. */
  words?: string;
  children: ReactNode;
}

/** Whose words these are and when they came, with the words beneath. */
export function Author({ row, from, today, words, children }: Props) {
  const { userFirst, userLast } = useOpenOrder();
  const seller = useSeller();
  const isClient = from === 'client';
  const first = (isClient ? userFirst : (seller?.first_name ?? '')).trim();
  const last = (isClient ? userLast : (seller?.last_name ?? '')).trim();
  const name = isClient ? clientName(first, last) : `${first} ${last}`;
  const time = timeOf(row);
  const mark = deliveryMark(row);

  return (
    <View
      testID="message"
      role="article"
      accessible={words !== undefined}
      accessibilityLabel={saidOf(row, { name, time, today, words })}
      style={styles.row}
    >
      <View style={styles.avatar}>
        <ChatProfileImg
          statusCode="chat"
          img={isClient ? null : seller?.profile_image}
          firstName={first}
          lastName={last}
        />
      </View>
      <View style={styles.words}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.time}>{time} </Text>
          {mark && <Ticks mark={mark} />}
        </View>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 10, paddingVertical: 10 },
  avatar: { width: '12%' },
  words: { width: '85%' },
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: 2 },
  name: {
    flex: 1,
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeThree,
    lineHeight: fonts.lineHeightParaSizeThree,
    color: colors.secondaryBlack,
    textTransform: 'capitalize',
  },
  time: { fontFamily: fonts.bodyRegular, fontSize: fonts.paraSizeFive, color: colors.fontColorOne },
});
