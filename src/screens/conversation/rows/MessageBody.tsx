import { StyleSheet, Text } from 'react-native';

import { openLink } from '@/core/helpers';
import type { ChatMessage } from '@/core/records';
import { colors, fonts } from '@/core/theme';
import { masked } from '@/domain/orderFacts';

import { HtmlBody } from './HtmlBody';
import { piecesOf } from './links';
import { htmlOf, bareText, takesLinks } from './messageText';

interface Props {
  row: ChatMessage;
  isMasked: boolean;
}

/** Nearly all messages are bare words: they are drawn as such, which costs a fraction. */
export function MessageBody({ row, isMasked }: Props) {
  if (!row.message) return null;
  if (isMasked) return <Text style={styles.text}>{masked(htmlOf(row))}</Text>;

  const text = bareText(row.message);
  if (text === undefined) return <HtmlBody html={htmlOf(row)} />;
  const pieces = takesLinks(row) ? piecesOf(text) : [{ text }];
  return (
    <Text selectable style={styles.text}>
      {pieces.map(({ text: words, href }, index) =>
        href ? (
          <Text key={index} accessibilityRole="link" onPress={() => openLink(href)} style={styles.link}>
            {words}
          </Text>
        ) : (
          words
        ),
      )}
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
