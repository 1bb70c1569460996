import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import type { Id } from '@/core/api';
import { open, useIsHere } from '@/core/navigation';
import type { Job, JobListType } from '@/core/records';
import { getSeller, useSeller, useStore } from '@/core/store';
import { colors } from '@/core/theme';
import { isPayoutAccountReady } from '@/domain/payoutAccount';
import { Blurred, EmptyPage, KeyboardSpace, NotKnown, NotThere, ScreenFoot } from '@/widgets';

import { useJobFacts } from '../useJobFacts';

import { Foot } from './Foot';
import { Gate } from './Gate';
import { NotInterested } from './NotInterested';
import { OpenJobProvider } from './openJob';
import { PauseNotice } from './PauseNotice';
import { PostedBy } from './PostedBy';
import { ReferBlock } from './ReferBlock';
import { ReferenceImages } from './ReferenceImages';
import { ReportJob } from './ReportJob';
import { Requirements } from './Requirements';
import { footOf, hasPortfolioFor } from './rules';
import { Top } from './Top';
import { useJob } from './useJob';

/** Reports, once for each opening, a seller who shows too little for a job of this category. */
function useArtworkReport(job: Job, isKnown: boolean) {
  const isMissing = useStore((state) => isKnown && !hasPortfolioFor(job, state.sellerImagesCount));
  const report = useEffectEvent(() =>
    MixPanelTrack.sendMessageBlockPOJ(getSeller()?.seller_id, job.id, job.category_name),
  );
  useEffect(() => {
    if (isMissing) report();
  }, [isMissing]);
}

interface Props {
  id: Id;
  /** As the list had it, or as this page has loaded it. */
  known: Job | null | undefined;
  listType: JobListType | undefined;
}

export function JobPage({ id, known, listType }: Props) {
  const { job, ...page } = useJob(id, known);
  if (job) return <ThisJob job={job} listType={listType} {...page} />;
  if (job === undefined) return <NotThere {...page.load} />;
  return (
    <EmptyPage
      title="OOPS! Looks like the job you are looking for no longer exsists"
      retryLabel="Explore Other Jobs"
      onRetry={() => open('OpenJob')}
    />
  );
}

type Page = Omit<ReturnType<typeof useJob>, 'job'> & { job: Job; listType: JobListType | undefined };

function ThisJob({ job, listType, isAnsweredNow, isDecided, load }: Page) {
  const facts = useJobFacts(job, listType);
  const isHere = useIsHere();
  useArtworkReport(job, isDecided);
  const foot = footOf(job, {
    seller: useSeller(),
    imageCounts: useStore((store) => store.sellerImagesCount),
    isPayoutReady: useStore(isPayoutAccountReady('jobs')),
    subscriptionBlock: facts.subscriptionBlock,
    listType,
  });
  // Only with a notice over it: nobody would know why they can't read the job.
  const isBlurred = foot === 'payout' || (foot === 'membership' && facts.subscriptionBlockBlur);

  return (
    <OpenJobProvider value={{ job, facts, listType, isHere, reload: load.reload }}>
      <KeyboardSpace clearOfEdge style={styles.page}>
        <View style={styles.page}>
          <Blurred on={isBlurred}>
            <ScrollView
              scrollEnabled={!isBlurred}
              showsVerticalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={[styles.content, isBlurred && styles.blurred]}
            >
              <Top />
              <PostedBy />
              <Requirements />
              <ReferenceImages />
              <PauseNotice />
              <ReferBlock />
              {!job.applied && job.status !== 'close-c' && listType !== 'archived' && <NotInterested />}
              <ReportJob />
            </ScrollView>
          </Blurred>
          {isBlurred && (
            <View pointerEvents="box-none" style={styles.over}>
              {foot === 'payout' || isDecided ? <Gate gate={foot} /> : <NotKnown {...load} />}
            </View>
          )}
        </View>
        {!isBlurred && (
          <ScreenFoot onKeyboard>
            <Foot content={foot} isAnsweredNow={isAnsweredNow} isDecided={isDecided} load={load} />
          </ScreenFoot>
        )}
      </KeyboardSpace>
    </OpenJobProvider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { gap: 16, padding: 20 },
  blurred: { paddingHorizontal: 6 },
  over: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
});
