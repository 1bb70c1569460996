import { View } from 'react-native';

import type { OrderEvent } from '@/core/records';
import { BusyButton } from '@/widgets';

import { addToGoogleCalendar, openCalendar, type Order } from './handOver';

interface Props {
  order: Order;
  meeting: OrderEvent;
}

export const CalendarButtons = ({ order, meeting }: Props) => (
  <View>
    <BusyButton label="Add to Google Calendar" onPress={() => void addToGoogleCalendar(order, meeting)} />
    <BusyButton
      label="Add to Calendar"
      variant="btnSecondary"
      onPress={() => void openCalendar(order, meeting)}
    />
  </View>
);
