/*
 * Steps the seller through `QuestionsList` one question at a time, collects a right-or-wrong flag
 * for each, and reports the run after the last. `results` and `index` advance in turn: an answer
 * makes `results` one longer than `index`, which brings up "Next", and "Next" moves `index` up to
 * meet it. On the last question the same button sends the outcome through `saveOutcome` and then
 * hands the flags to `finished`.
 */
import { useEffect, useState, type RefObject } from 'react';
import { StyleSheet, Text, View, type ScrollView } from 'react-native';

import { useSend, type Task } from '@/core/hooks';
import { getSeller } from '@/core/store';
import { colors, layoutStyles } from '@/core/theme';
import { BusyButton, ProgressBar } from '@/widgets';

import { QuestionAction } from './QuestionAction';
import { QuestionsList } from './questions';
import { hasPassed, outcomeToSend, type Results } from './rules';
import { saveOutcome } from './saveOutcome';

interface Props {
  scroll: RefObject<ScrollView | null>;
  track: (action: string, status: 'passed' | 'failed') => void;
  finished: (results: Results) => void;
}

/** One run through the questions, from the first to the last. */
export function Questions({ scroll, track, finished }: Props) {
  const [index, setIndex] = useState(0);
  const [results, setResults] = useState<Results>([]);
  const [send, busy] = useSend('quiz');
  // On the third question `index` is 2: the two earlier flags give 2 > 2, false, and the new
  // answer gives 3 > 2, true.
  const isAnswered = results.length > index;
  // Counts the questions already left behind, so six of them give 0, 16, 33, 50, 66 and 83, and
  // the bar isn't full on the last one.
  const progress = Math.trunc((index / QuestionsList.length) * 100);

  // The explanation and "Next" may lie below the edge.
  useEffect(() => {
    if (!isAnswered) return;
    const timer = setTimeout(() => scroll.current?.scrollToEnd(), 200);
    return () => clearTimeout(timer);
  }, [isAnswered, scroll]);

  const finish: Task = async (once) => {
    const outcome = outcomeToSend(results, getSeller()?.quiz);
    if (outcome) {
      const saved = await saveOutcome(once, outcome);
      // A pass counts once the server has it. Until then "Next" tries again.
      if (!saved && hasPassed(results)) return;
      // A fail is tracked and shown even if saving it didn't work. Where the seller is already
      // known as failed, another fail has no outcome and skips both steps.
      track('submit', outcome);
    }
    finished(results);
  };

  const questionChangeHandler = () => {
    if (index === QuestionsList.length - 1) return void send(finish);
    setIndex(index + 1);
    scroll.current?.scrollTo({ y: 0 });
  };

  return (
    <View style={styles.page}>
      <Text style={layoutStyles.regularTxtSmall}>
        {`QUESTION \u00a0${index + 1} OF ${QuestionsList.length}`}
      </Text>
      <View style={styles.progress}>
        <View style={styles.bar}>
          <ProgressBar
            percentage={progress}
            height={8}
            backgroundColor={colors.bgPrimary}
            completedColor={colors.green}
            showInfo={false}
          />
        </View>
        <Text style={layoutStyles.regularTxtExtraSmall}>{progress}%</Text>
      </View>
      <QuestionAction
        key={index}
        questionNumber={index}
        QuestionsList={QuestionsList}
        answerReceivedHandler={(isRight) => setResults([...results, isRight])}
      />
      {isAnswered && <BusyButton label="Next" busy={busy} onPress={questionChangeHandler} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 30 },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 10, marginVertical: 10 },
  bar: { flex: 1 },
});
