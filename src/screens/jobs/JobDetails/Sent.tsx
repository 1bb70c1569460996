import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { openConversation } from '@/core/helpers';
import { buttonStyles, layoutStyles } from '@/core/theme';
import { clientOf } from '@/domain/clientName';
import { BusyButton, CentredText } from '@/widgets';

import { handOver } from './answer/handOver';
import { useOpenJob } from './openJob';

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
