import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { ApiCall, resultOf, saysNone } from '@/core/api';
import { config } from '@/core/config';
import { useLoadSteps } from '@/core/hooks';
import { open } from '@/core/navigation';
import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import { getSeller } from '@/core/store';
import { colors } from '@/core/theme';
import { NotKnown } from '@/widgets';

import { Section } from '../Section';

import { subscriptionsOf, type Subscriptions } from './rules';
import { Subscription } from './Subscription';
import { useChange } from './useChange';

/** These e-mails can only be asked for where they are sent from, and can't be left from here. */
function subscribe() {
  const link = `${config.subscribeUrl}/contact/subscribe?version=2&pID=${config.subscribeFormId}`;
  open('WebViewScreen', { link, title: 'Transactional Subscription' });
  MixPanelTrack.elasticEmailStatus(getSeller()?.seller_id, 'Subscribe');
}

/** Whoever the server knows nothing of hasn’t turned the reminders off. What is known already stays. */
async function read(known: Partial<Subscriptions> = {}): Promise<Subscriptions | undefined> {
  const reply = await ApiCall.getNotificationSetting();
  if (saysNone(reply)) return { ...subscriptionsOf({ transactionalEmail: [] }), ...known };
  const held = resultOf(reply);
  return held && subscriptionsOf(held);
}

export function EmailNotificationSetting() {
  const { change, busy, loading } = useChange('e-mail preferences');
  const { data, state, tell, reload } = useLoadSteps<Subscriptions>(async (run) => {
    const subscriptions = await read(run.known());
    if (!subscriptions) return 'failed';
    run.tell(subscriptions);
  }, loading);

  const turnReminders = (on: boolean) =>
    change(async (once) => {
      const status = on ? 'active' : 'in_active';
      const sent = await once({
        content: status,
        isRepeatable: true,
        write: () => ApiCall.setNotificationSetting({ status }),
        async hasArrived() {
          const now = await read(data);
          return now && now.reminders === on;
        },
      });
      MixPanelTrack.postMarkEmailStatus(getSeller()?.seller_id, status);
      if (!sent) return false;
      const isDone = !sent.reply || Boolean(sent.reply.data.result && sent.reply.data.result.success);
      if (isDone) tell({ reminders: on });
      ShowMessage.message(isDone ? 'Notification setting updated successfully' : COMMON_FAILURE);
      return isDone;
    });

  return (
    <Section title="Email Notification">
      {state === 'there' ? (
        <>
          <Subscription
            title="Transactional"
            info="You will always receive important notifications about project conversations with artists, payments or review."
            value={data.transactional}
            disabled={data.transactional}
            onChange={subscribe}
          />
          <Subscription
            title="Project Reminder & Open Jobs"
            info="Receive open job notifications and friendly reminders in case you forget to reply to customers."
            value={data.reminders}
            busy={busy}
            onChange={turnReminders}
          />
        </>
      ) : state === 'failed' ? (
        <NotKnown state={state} reload={reload} inPage />
      ) : (
        <View style={styles.waiting}>
          <ActivityIndicator accessibilityLabel="Loading" size="large" color={colors.primary} />
        </View>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  waiting: { height: 250, alignItems: 'center', justifyContent: 'center' },
});
