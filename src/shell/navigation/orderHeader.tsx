import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Dimensions, Pressable, StyleSheet, Text } from 'react-native';

import { open, type StackParams } from '@/core/navigation';
import { useStore } from '@/core/store';
import { headerStyles } from '@/core/theme';
import { clientName } from '@/domain/clientName';

import { OrderConversationRight } from '../headers';

type Route = RouteProp<StackParams, 'OrderConversation'>;

const { width } = Dimensions.get('window');

/** The client's name above the order's number; a press opens the order's attachments. */
function OrderTitle({ route }: { route: Route }) {
  const { userFirst, userLast, orderId, isStripeAccountCompleted } = route.params;
  const canCall = useStore((state) => state.displayNumber && Boolean(state.callingNumber));
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityHint="Opens the order's attachments"
      style={[styles.title, { width: width - (canCall ? 250 : 200) }]}
      onPress={() => open('OrderAttachments', { isStripeAccountCompleted })}
    >
      <Text style={headerStyles.userNameHeadingText} numberOfLines={1}>
        {clientName(userFirst, userLast)}
      </Text>
      <Text style={headerStyles.userOrderHeadingText}>#{orderId}</Text>
    </Pressable>
  );
}

export const orderConversationOptions = ({ route }: { route: Route }): NativeStackNavigationOptions => ({
  title: route.params.title,
  headerTitle: () => <OrderTitle route={route} />,
  headerRight: () => <OrderConversationRight />,
});

const styles = StyleSheet.create({ title: { marginLeft: -10 } });
