import { StyleSheet, Text, View } from 'react-native';

import type { ChatMessage } from '@/core/records';
import { colors, fonts, layoutStyles } from '@/core/theme';
import { CheckFilledRoundIcon } from '@/icons';

import { NoticeLink } from './NoticeLink';
import { NoticeTail } from './NoticeTail';

/** What the marketplace says between the messages. */
export const Notice = ({ row }: { row: ChatMessage }) => (
  <View style={styles.notice}>
    <View style={styles.pill}>
      <CheckFilledRoundIcon width={18} height={18} filledColor={colors.grayColorOne} />
      <Text style={styles.text}>
        {row.notification_content} <NoticeTail row={row} />
      </Text>
    </View>
    <NoticeLink row={row} />
  </View>
);

const styles = StyleSheet.create({
  notice: { alignItems: 'center', marginHorizontal: '5%', marginVertical: 12 },
  pill: {
    alignItems: 'center',
    gap: 4,
    maxWidth: '100%',
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: 20,
    backgroundColor: colors.bgQuinary,
  },
  text: {
    ...layoutStyles.textCenter,
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeFive,
    lineHeight: fonts.lineHeightParaSizeFive,
    color: colors.fontColorOne,
  },
});
