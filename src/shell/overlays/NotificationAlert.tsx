import { useEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';

import { MixPanelTrack, sellerFacts } from '@/core/analytics';
import type { OrderDetails } from '@/core/records';
import { growth, layoutStyles } from '@/core/theme';
import { openSettings } from '@/device/links';
import { storage } from '@/device/storage';
import { clientName } from '@/domain/clientName';
import { Answers } from '@/widgets';
import { SheetClose, SheetScroll } from '@/widgets/sheet';

interface Props {
  orders: OrderDetails[];
  onShown: (orders: OrderDetails[]) => void;
  hide: () => Promise<void>;
}

export function NotificationAlert({ orders, onShown, hide }: Props) {
  const answered = useRef(false);
  const client = orders[0];

  useEffect(() => onShown(orders), [onShown, orders]);

  const track = (action: string) => MixPanelTrack.notificationAlert(...sellerFacts(), action);

  /** The date keeps the question away for a week; a sheet that is only dragged away asks again. */
  const close = async () => {
    const key = client ? 'notificationAlertMessageActionSheetDate' : 'notificationAlertActionSheetDate';
    await storage.set(key, new Date().toISOString());
    void hide();
    track('Close Alert');
  };

  const once = (answer: () => void) => () => {
    if (answered.current) return;
    answered.current = true;
    answer();
  };

  const notNow = once(() => void close());

  const goToSettings = once(() => {
    void close();
    void openSettings();
    track('Open Settings');
  });

  return (
    <>
      <SheetClose onPress={notNow} style={styles.top} />
      <SheetScroll contentContainerStyle={styles.body}>
        <Text
          accessibilityRole="header"
          maxFontSizeMultiplier={growth.large}
          style={[
            client ? layoutStyles.pageTitleTextTernary : layoutStyles.pageTitleText,
            layoutStyles.textLeft,
          ]}
        >
          {client
            ? `Always get notified immediately about new messages from ${clientName(client.first_name, client.last_name)}`
            : 'Turn on notifications'}
        </Text>
        <Text style={[layoutStyles.regularTxt, styles.text]}>
          {client
            ? 'Notifications are off. To make sure you receive them right away click on button below'
            : "See what's happening as it's happening in just a few steps"}
        </Text>
        <Answers
          onClose={notNow}
          answers={[{ label: 'Not Now' }, { label: 'Open Settings', onPress: goToSettings }]}
        />
      </SheetScroll>
    </>
  );
}

const styles = StyleSheet.create({
  top: { marginTop: 12 },
  body: { paddingHorizontal: '5%', paddingBottom: 30 },
  text: { marginTop: 0 },
});
