import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLoad, useSend } from '@/core/hooks';
import { ownPlace } from '@/core/kept';
import { layoutStyles } from '@/core/theme';
import { isCompleted } from '@/domain/orderStatus';
import { linksOf } from '@/screens/attachments';
import { useOpenOrder } from '@/screens/openOrder';
import { BusyButton, NotKnown, Shape } from '@/widgets';

import { completionOf } from '../OrderCompleteModal/rules';
import { reportIn, storedReviews } from '../storedReviews';

import { AskForReview } from './AskForReview';
import { ClientReview } from './ClientReview';
import { ReviewAttachments } from './ReviewAttachments';
import { clientReviewIn, mayAskForReview } from './rules';
import { UpdateExperienceModal } from './UpdateExperienceModal';

const Placeholder = () => (
  <View
    role="progressbar"
    accessibilityLabel="Loading the reviews"
    style={[layoutStyles.boxShadowCustom, styles.placeholder]}
  >
    {[50, 100, 130].map((width) => (
      <Shape key={width} width={width} height={10} radius={8} />
    ))}
  </View>
);

interface Props {
  /** The seller's report is open. */
  isReportOpen: boolean;
  onReport: () => void;
}

/** What both sides say of a completed job. */
export function ActionCompleteButtons({ isReportOpen, onReport }: Props) {
  const { orderId, order, asOf } = useOpenOrder();
  const isDone = isCompleted(order?.order_status);
  // The client may have completed the job while the seller still writes the report.
  const [, isReporting] = useSend(completionOf(orderId));
  const reviews = useLoad(() => storedReviews(orderId), { when: isDone && !isReporting });
  const isUnreported = reviews.data !== undefined && !reportIn(reviews.data);
  // Asked anew once it is closed: its words may have been given up.
  const begun = useLoad(async () => (await ownPlace(completionOf(orderId)).read()) ?? null, {
    when: isUnreported && !isReportOpen,
  });
  const [isAdding, setAdding] = useState(false);
  if (!order || !isDone) return null;
  if (!reviews.data) return reviews.state === 'failed' ? <NotKnown {...reviews} /> : <Placeholder />;

  const review = clientReviewIn(reviews.data, order.order_id);
  const report = reportIn(reviews.data);
  return (
    <View style={styles.block}>
      <ClientReview review={review} />
      {!review && asOf && mayAskForReview(order, asOf) && <AskForReview order={order} />}
      {isUnreported && begun.data && (
        // The client has completed the job before the seller had sent it.
        <BusyButton label="Finish Your Report" onPress={onReport} style={styles.button} />
      )}
      {report && (
        <ReviewAttachments
          links={linksOf(report.uploaded_img)}
          openUpdateExperienceModal={() => setAdding(true)}
        />
      )}
      {isAdding && (
        <UpdateExperienceModal
          order={order}
          onAdded={() => void reviews.reload()}
          onClose={() => setAdding(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { width: '90%', marginHorizontal: '5%' },
  block: { gap: 15, marginBottom: 15 },
  placeholder: { alignItems: 'center', gap: 10, marginHorizontal: '5%', marginBottom: 15, padding: 20 },
});
