import { StyleSheet, Text, View } from 'react-native';

import { colors, fonts, growth } from '@/core/theme';
import { MissedCallIcon, PhoneIcon } from '@/icons';

import type { Preview } from '../preview';

interface Props extends Preview {
  isUnread: boolean;
}

export function PreviewLine({ text, call, isUnread }: Props) {
  const line = (
    <Text
      numberOfLines={1}
      maxFontSizeMultiplier={growth.large}
      style={isUnread ? styles.unread : styles.text}
    >
      {text}
    </Text>
  );
  if (!call) return line;
  return (
    <View style={styles.call}>
      {call === 'answered' ? (
        <PhoneIcon width={12} height={12} filledColor="#00b300" />
      ) : (
        <MissedCallIcon width={10} height={10} />
      )}
      {line}
    </View>
  );
}

const words = {
  flexShrink: 1,
  fontFamily: fonts.bodyRegular,
  fontSize: fonts.paraSizeFour,
  lineHeight: fonts.lineHeightParaSizeFour,
  color: colors.fontColorOne,
};

const styles = StyleSheet.create({
  call: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: words,
  unread: { ...words, fontFamily: fonts.bodyMedium, color: colors.secondaryBlack },
});
