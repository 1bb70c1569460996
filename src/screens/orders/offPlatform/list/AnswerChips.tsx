import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { OtpCounterEntry } from '@/core/records';
import { colors, layoutStyles } from '@/core/theme';
import { CentredText, Pressable } from '@/widgets';

import type { NumberedAnswer } from './SubmittedCounterModal';

interface Props {
  answers: OtpCounterEntry[];
  onPress: (answer: NumberedAnswer) => void;
}

/** What the seller has said about an order so far; each opens in full. */
export const AnswerChips = ({ answers, onPress }: Props) => (
  <View>
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {answers.map((answer, place) => {
        const index = place + 1;
        return (
          <Pressable
            key={index}
            accessibilityRole="button"
            onPress={() => onPress({ ...answer, index })}
            style={styles.chip}
          >
            <Text style={layoutStyles.regularTxtExtraSmall}>
              {`Your Response ${index}: ${answer.counter_option}`}
            </Text>
          </Pressable>
        );
      })}
    </ScrollView>
    {answers.length > 1 && (
      <CentredText style={layoutStyles.regularTxtExtraSmall}>{'Scroll to View >'}</CentredText>
    )}
  </View>
);

const styles = StyleSheet.create({
  strip: { gap: 8 },
  chip: {
    justifyContent: 'center',
    minHeight: 36,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.bgSecondary,
    borderRadius: 18,
    backgroundColor: colors.white,
  },
});
