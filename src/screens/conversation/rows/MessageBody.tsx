import { StyleSheet, Text } from 'react-native';

import type { ChatMessage } from '@/core/records';
import { colors, fonts } from '@/core/theme';
import { masked } from '@/domain/orderFacts';
import { LinkedText } from '@/widgets/LinkedText';

import { HtmlBody } from './HtmlBody';
import { htmlOf, takesLinks } from './messageText';

interface Props {
  row: ChatMessage;
  isMasked: boolean;
  /** Its bare words, if it has no markup. */
  text: string | undefined;
}

/** Nearly all messages are bare words: they are drawn as such, which costs a fraction. */
export function MessageBody({ row, isMasked, text }: Props) {
  if (!row.message) return null;
  if (isMasked) return <Text style={styles.text}>{masked(htmlOf(row))}</Text>;

  if (text === undefined) return <HtmlBody html={htmlOf(row)} />;
  if (takesLinks(row)) return <LinkedText text={text} style={styles.text} linkStyle={styles.link} />;
  return (
    <Text selectable style={styles.text}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    fontFamily: fonts.bodyRegular,
    fontSize: fonts.paraSizeFour,
    lineHeight: fonts.lineHeightParaSizeFive,
    color: colors.secondaryBlack,
  },
  link: { textDecorationLine: 'underline', color: colors.blue },
});
