/*
 * Shows how a finished run went: the verdict and score on top, then what the seller can do next,
 * then a row for each question with its right answer. Verdict, percentage and count all come from
 * the same flags through the helpers in `rules`, so they agree with what was sent. The rows pair
 * flags with `QuestionsList` by position.
 */
import { StyleSheet, Text, View } from 'react-native';

import { buttonStyles, colors, layoutStyles } from '@/core/theme';
import { Answers, BusyButton, CentredText } from '@/widgets';

import { PageTitle } from '../PageTitle';

import { QuestionsList } from './questions';
import { ReviewRow } from './ReviewRow';
import { countRight, hasPassed, scoreOf, type Results } from './rules';

interface Props {
  /**
   * One flag for each question, in the order of `QuestionsList`. It must not be empty: `hasPassed`
   * would be true for no flags, and the score 0 / 0, which is NaN.
   */
  results: Results;
  restart: (from: 'questions' | 'video') => void;
  done: () => void;
}

/**
 * With five of six right, the score reads 83.33%, the title is red and the way back into the quiz
 * is offered, since a pass takes every flag. In the rows, `correctIndex` counts from 1, so a 2
 * picks `answers[1]`.
 */
export function Result({ results, restart, done }: Props) {
  const passed = hasPassed(results);
  const colour = { color: passed ? colors.green : colors.customRed };

  return (
    <View style={styles.page}>
      <PageTitle title={passed ? 'Congratulations!' : 'Whoops!'} style={colour} />
      <CentredText style={layoutStyles.pageTitleInfoText}>
        {`You ${passed ? 'passed' : 'failed'} this quiz with a score of`}
      </CentredText>
      <CentredText style={[layoutStyles.pageTitleText, colour]}>{scoreOf(results).toFixed(2)}%</CentredText>
      {passed ? (
        <>
          <CentredText style={layoutStyles.pageTitleInfoText}>
            Your profile has been activated now.
          </CentredText>
          <CentredText style={layoutStyles.pageTitleInfoText}>
            Please check your email for more information.
          </CentredText>
          <BusyButton label="Done" onPress={done} style={layoutStyles.mt20} />
        </>
      ) : (
        <>
          <CentredText style={layoutStyles.pageTitleInfoText}>You need 100% to pass</CentredText>
          <View style={layoutStyles.my10}>
            <Answers
              onClose={done}
              answers={[
                {
                  label: 'Retake Quiz',
                  variant: 'btnSecondary',
                  textStyle: buttonStyles.btntxtSecondary,
                  // Goes straight to the first question, past the tutorial.
                  onPress: () => restart('questions'),
                },
                {
                  label: 'Rewatch Video',
                  textStyle: buttonStyles.btntxtSecondary,
                  // Goes to the tutorial page, whose "Start Quiz" then begins a new run.
                  onPress: () => restart('video'),
                },
              ]}
            />
          </View>
        </>
      )}
      <Text style={[layoutStyles.regularTxt, layoutStyles.boldTxt]}>
        {`You answered ${countRight(results)} out of ${results.length} questions correctly`}
      </Text>
      {QuestionsList.map(({ question, answers, correctIndex }, index) => (
        <ReviewRow
          key={question}
          question={question}
          answer={answers[correctIndex - 1]}
          isRight={results[index]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 30 },
});
