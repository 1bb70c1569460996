import { StyleSheet, View } from 'react-native';

import { open } from '@/core/navigation';
import { getSeller, getState } from '@/core/store';
import { buttonStyles, layoutStyles } from '@/core/theme';
import { orderTitle } from '@/domain/clientName';
import { BusyButton, CentredText } from '@/widgets';

import { useOpenJob } from './openJob';

/** In place of the message box, once the client has the seller's message. */
export function Sent({ isNew }: { isNew: boolean }) {
  const { job } = useOpenJob();
  const { orders: order, first_name, last_name } = job;

  function navigateToOrderConversation() {
    open('OrderConversation', {
      title: orderTitle(first_name, last_name, order!),
      orderId: order!,
      userFirst: first_name ?? '',
      userLast: last_name ?? '',
      userId: job.user_id,
      isRead: true,
      artistEmail: getSeller()?.email ?? undefined,
      orderStatusList: getState().orderStatusList,
    });
  }

  return (
    <View>
      <CentredText accessibilityRole="header" style={[layoutStyles.primaryBoldText, styles.text]}>
        {isNew ? 'Your Message has been sent' : 'You have already send a message'}
      </CentredText>
      {order ? (
        <BusyButton
          label={`Go to Enquiry #${order}`}
          onPress={navigateToOrderConversation}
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
