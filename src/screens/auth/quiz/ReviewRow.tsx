/*
 * Draws one question of the result as a row that folds out to show the right answer. Whether it
 * begins open depends on how the seller answered; after that only presses change it. Each press
 * flips `isOpen`, which drives the answer, the turned chevron and the expanded state told to
 * screen readers.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { CheckOutileRoundIcon, CloseIcon, DownIcon } from '@/icons';
import { Pressable } from '@/widgets';

interface Props {
  question: string;
  /** The right one, whatever the seller chose. */
  answer: string;
  /**
   * Picks the icon and its colour, and is also put into words in the label, as a screen reader
   * can't convey the colour.
   */
  isRight: boolean;
}

export function ReviewRow({ question, answer, isRight }: Props) {
  // Wrong answers start unfolded, right ones folded. The initial value counts only on the first
  // render, which is enough here: the result page unmounts before another run, so its rows start
  // afresh.
  const [isOpen, setOpen] = useState(!isRight);

  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${question} ${isRight ? 'Answered right' : 'Answered wrong'}`}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.question}
      >
        {isRight ? (
          <CheckOutileRoundIcon width={24} height={24} filledColor={colors.green} />
        ) : (
          <CloseIcon width={24} height={24} filledColor={colors.customRed} />
        )}
        <Text style={[layoutStyles.regularTxtSmall, styles.text]}>{question}</Text>
        <View style={[styles.chevron, isOpen && styles.up]}>
          <DownIcon width={8} height={13} />
        </View>
      </Pressable>
      {isOpen && (
        <View style={styles.answer}>
          <Text style={[layoutStyles.regularTxtSmall, layoutStyles.boldTxt, styles.right]}>
            Correct Answer:
          </Text>
          <Text style={layoutStyles.regularTxtSmall}>{answer}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: colors.borderDivisionColor },
  question: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 50, paddingVertical: 10 },
  text: { flex: 1 },
  // Turned, the drawing is wider than its box.
  chevron: { marginHorizontal: 3 },
  up: { transform: [{ rotate: '180deg' }] },
  answer: { paddingLeft: 36, paddingRight: 20, paddingBottom: 15 },
  right: { color: colors.green },
});
