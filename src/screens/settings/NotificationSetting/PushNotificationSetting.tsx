import { MixPanelTrack } from '@/core/analytics';
import { ApiCall, rowsOf } from '@/core/api';
import { useLoad } from '@/core/hooks';
import { ShowMessage } from '@/core/notices';
import type { PushPreferenceRow } from '@/core/records';
import { getSeller } from '@/core/store';
import { NotKnown } from '@/widgets';
import { Switch } from '@/widgets/form';

import { Section } from '../Section';

import { hasJobAlerts, withJobAlerts } from './rules';
import { useChange } from './useChange';

const FAILURE = 'Push Failed to update Notification setting!';

const read = async (known?: PushPreferenceRow[]) => rowsOf(await ApiCall.getPushNotificationSetting(), known);

const onOff = (flag: number) => (flag === 0 ? 'off' : 'on');

export function PushNotificationSetting() {
  const { change, busy, loading } = useChange('push preferences');
  const held = useLoad(() => read(), loading);
  const rows = held.data;

  const turn = (on: boolean) =>
    change(async (once) => {
      const seller_id = getSeller()?.seller_id;
      const changed = withJobAlerts(rows ?? [], on, seller_id);
      const { notification, email, text, push } = changed.find((row) => row.notification === 'job')!;
      MixPanelTrack.pustNotification(seller_id, notification, onOff(email), onOff(text), onOff(push));
      const isDone = await once({
        content: changed,
        isRepeatable: true,
        write: () => ApiCall.updatePushNotificationSetting(changed),
        async hasArrived() {
          const now = await read(rows);
          return now && hasJobAlerts(now) === on;
        },
        refusal: () => FAILURE,
        failure: FAILURE,
      });
      if (!isDone) return false;
      held.change(() => changed);
      ShowMessage.message('Push Notification setting updated successfully');
      return true;
    });

  return (
    <Section title="Push Notification">
      {held.state === 'failed' ? (
        <NotKnown {...held} inPage />
      ) : (
        <Switch
          label="Important Alerts"
          info="This will trigger push notification if any job is live on your area."
          value={rows && hasJobAlerts(rows)}
          busy={busy || !rows}
          onChange={turn}
        />
      )}
    </Section>
  );
}
