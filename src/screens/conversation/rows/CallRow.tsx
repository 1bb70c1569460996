import { StyleSheet, Text, View } from 'react-native';

import type { ChatMessage } from '@/core/records';
import { colors, fonts } from '@/core/theme';
import { PhoneIcon } from '@/icons';

import { Missed } from './marks';
import { callText } from './rules';

export function CallRow({ call }: { call: ChatMessage }) {
  const text = callText(call);
  const isAnswered = call.call_status === 'completed';
  return (
    <View style={styles.box}>
      {text && (
        <>
          <View style={styles.icon}>
            <PhoneIcon width={15} height={15} filledColor={isAnswered ? colors.green : colors.customRed} />
            {!isAnswered && <Missed failed={call.call_status === 'failed'} />}
          </View>
          <Text style={styles.text}>{text}</Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: '5%',
    marginVertical: 12,
    padding: 10,
    borderRadius: 10,
    backgroundColor: colors.bgQuinary,
  },
  icon: { flexDirection: 'row', alignItems: 'flex-start', marginRight: 8 },
  text: {
    flexShrink: 1,
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeFive,
    lineHeight: fonts.lineHeightParaSizeFive,
    color: colors.secondaryBlack,
  },
});
