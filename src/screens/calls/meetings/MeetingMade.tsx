import { StyleSheet, View } from 'react-native';

import type { OrderEvent } from '@/core/records';
import { modalStyles } from '@/core/theme';
import { MeetingMadeIcon } from '@/icons';
import { BusyButton, CentredText } from '@/widgets';

import { CalendarButtons } from './CalendarButtons';
import type { Order } from './handOver';

interface Props {
  order: Order;
  meeting: OrderEvent;
  client: string;
  onSeeAll: () => void;
}

export const MeetingMade = ({ order, meeting, client, onSeeAll }: Props) => (
  <View style={styles.body}>
    <MeetingMadeIcon width={140} height={150} />
    <CentredText accessibilityRole="header" style={modalStyles.modalSecondaryTitleTxt}>
      {`Meeting with ${client} scheduled successfully`}
    </CentredText>
    <BusyButton
      label="See All Scheduled Meetings"
      variant="btnUnderLine"
      onPress={onSeeAll}
      textStyle={styles.link}
    />
    <View style={styles.buttons}>
      <CalendarButtons order={order} meeting={meeting} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  body: { alignItems: 'center' },
  link: { ...StyleSheet.flatten(modalStyles.ModalInfoTxt), textDecorationLine: 'underline' },
  buttons: { alignSelf: 'stretch' },
});
