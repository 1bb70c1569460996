import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ShowMessage } from '@/core/notices';
import { colors, growth, layoutStyles } from '@/core/theme';
import { BusyButton } from '@/widgets';

import { Answer } from './Answer';
import type { Question } from './questions';

interface Props {
  questionNumber: number;
  QuestionsList: Question[];
  answerReceivedHandler: (isRight: boolean) => void;
}

/** One question. It is mounted anew for the next one, with nothing selected. */
export function QuestionAction({ questionNumber, QuestionsList, answerReceivedHandler }: Props) {
  const { question, answers, correctIndex, reply } = QuestionsList[questionNumber];
  const [selected, setSelected] = useState<number>();
  const [isRight, setRight] = useState<boolean>();

  const submit = () => {
    if (!selected) return ShowMessage.message('Please select an option');
    setRight(selected === correctIndex);
    answerReceivedHandler(selected === correctIndex);
  };

  return (
    <>
      <Text
        accessibilityRole="header"
        maxFontSizeMultiplier={growth.large}
        style={[layoutStyles.pageTitleTextTernary, layoutStyles.textLeft]}
      >
        {question}
      </Text>
      <Text style={[layoutStyles.regularTxtExtraSmall, layoutStyles.textUpperCase]}>
        Choose only ONE best answer.
      </Text>
      <View accessibilityRole="radiogroup" aria-label={question} style={styles.answers}>
        {answers.map((answer, index) => (
          <Answer
            key={answer}
            letter={'ABC'[index]}
            text={answer}
            isSelected={selected === index + 1}
            isRight={isRight}
            select={() => setSelected(index + 1)}
          />
        ))}
      </View>
      {isRight === undefined ? (
        <BusyButton label="Submit" onPress={submit} />
      ) : (
        <View accessibilityLiveRegion="polite" style={styles.reply}>
          <Text
            style={[
              layoutStyles.regularTxtSmall,
              layoutStyles.boldTxt,
              isRight ? styles.right : styles.wrong,
            ]}
          >
            {isRight ? 'This answer is correct.' : 'This answer is incorrect.'}
          </Text>
          <Text style={layoutStyles.regularTxtSmall}>{reply}</Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  answers: { gap: 12, marginVertical: 15 },
  reply: { gap: 5, padding: 15, marginBottom: 10, borderRadius: 7.5, backgroundColor: colors.bgQuinary },
  right: { color: colors.green },
  wrong: { color: colors.customRed },
});
