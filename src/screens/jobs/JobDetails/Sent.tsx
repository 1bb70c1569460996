import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Id } from '@/core/api';
import { openConversation } from '@/core/helpers';
import type { Job } from '@/core/records';
import { lookBack } from '@/core/sending';
import { buttonStyles, layoutStyles } from '@/core/theme';
import { clientOf } from '@/domain/clientName';
import { draftOf, loadDrafts } from '@/domain/drafts';
import { BusyButton, CentredText } from '@/widgets';

import { draftOfJob, sendingOf, type Outgoing } from './answer/rules';
import { useOpenJob } from './openJob';

/** A job is answered once: what came too late for that waits in the conversation that the answer has opened. */
async function handOver(id: Job['id'], order: Id) {
  await loadDrafts();
  const [typed, next] = [draftOf(draftOfJob(id)), draftOf(order)];
  await lookBack<Outgoing>(sendingOf(id), {
    hasArrived: async () => true,
    onArrival: typed.sent,
  });
  const rest = { text: typed.read(), files: typed.files() };
  next.write([next.read(), rest.text.trim()].filter(Boolean).join('\n'));
  await next.add(rest.files);
  await typed.sent(rest);
}

/** In place of the message box, once the client has the seller's message. */
export function Sent({ isNew }: { isNew: boolean }) {
  const { job } = useOpenJob();
  const { id, orders: order } = job;
  useEffect(() => {
    if (order) void handOver(id, order);
  }, [id, order]);

  return (
    <View>
      <CentredText accessibilityRole="header" style={[layoutStyles.primaryBoldText, styles.text]}>
        {isNew ? 'Your Message has been sent' : 'You have already send a message'}
      </CentredText>
      {order ? (
        <BusyButton
          label={`Go to Enquiry #${order}`}
          onPress={() => openConversation(order, clientOf(order, job))}
          style={[buttonStyles.noBorderRadius, styles.button]}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center', paddingVertical: 10 },
  button: { minHeight: 65, marginVertical: 0 },
});
