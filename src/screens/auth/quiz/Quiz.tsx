/*
 * Holds the whole quiz dialog and decides which of its four pages is mounted. The way leads from
 * the introduction over the video and the questions to the result, and from there back to the
 * questions or the video. The pages don't know each other: they call back, and `show` switches.
 * The scroll view is shared, so `Questions` gets its ref to move it as well.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { MixPanelTrack } from '@/core/analytics';
import type { SellerDetails } from '@/core/records';
import { getSeller } from '@/core/store';
import { colors } from '@/core/theme';
import { FadeIn, WordmarkLogo } from '@/widgets';

import { Introduction } from './Introduction';
import { Questions } from './Questions';
import { Result } from './Result';
import type { Results } from './rules';
import { Tutorial } from './Tutorial';

type Page = 'introduction' | 'video' | 'questions' | 'result';

interface Props {
  sellerDetails: SellerDetails;
  done: () => void;
}

export function Quiz({ sellerDetails, done }: Props) {
  const scroll = useRef<ScrollView>(null);
  const [page, setPage] = useState<Page>('introduction');
  // Kept here because `Questions` unmounts once the result takes its place. Empty until the first
  // run ends.
  const [results, setResults] = useState<Results>([]);

  // Without a status, the one the store holds at the time of the call is sent.
  const track = (action: string, status?: SellerDetails['quiz']) =>
    MixPanelTrack.quiz(sellerDetails.seller_id, status ?? getSeller()?.quiz ?? '', action);
  // As an effect event it reads the current props without being a dependency, so a changed seller
  // doesn't count as another opening.
  const opened = useEffectEvent(() => track('view modal', sellerDetails.quiz));
  useEffect(() => opened(), []);

  const show = (next: Page) => {
    setPage(next);
    // The scroll view outlives the page and would keep the old page's offset.
    scroll.current?.scrollTo({ y: 0 });
  };

  const finished = (given: Results) => {
    // React batches this with the page change, so the result page doesn't first appear with an
    // earlier run's flags.
    setResults(given);
    show('result');
  };

  const restartQuizHandler = (from: 'questions' | 'video') => {
    // `Questions` mounts anew, which sets its index and flags back to the start.
    show(from);
    track(from === 'questions' ? 'retake quiz' : 'rewatch video');
  };

  return (
    <FadeIn duration={300} role="dialog" aria-modal accessibilityLabel="Quiz" style={styles.page}>
      <SafeAreaView style={styles.page}>
        <ScrollView
          ref={scroll}
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <WordmarkLogo width={200} height={50} style={styles.logo} />
          {page === 'introduction' && <Introduction start={() => show('video')} />}
          {page === 'video' && (
            <Tutorial watched={() => track('watch video')} startQuiz={() => show('questions')} />
          )}
          {page === 'questions' && <Questions scroll={scroll} track={track} finished={finished} />}
          {page === 'result' && <Result results={results} restart={restartQuizHandler} done={done} />}
        </ScrollView>
      </SafeAreaView>
    </FadeIn>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, paddingHorizontal: '5%', paddingVertical: 20 },
  logo: { alignSelf: 'center' },
});
