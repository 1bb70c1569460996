import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { open, type StackParams } from '@/core/navigation';
import { useStore } from '@/core/store';
import { fittingSize, fonts, growth, headerStyles } from '@/core/theme';
import { clientName } from '@/domain/clientName';
import { Pressable } from '@/widgets';

import { OrderConversationRight } from '../headers';

type Route = RouteProp<StackParams, 'OrderConversation'>;

/** What all buttons leave free on the narrowest phones. */
const LEAST = 112;

/** On narrow phones a name is drawn smaller before it is cut off. */
const sizeOf = (name: string, room: number) =>
  Math.max(fonts.paraSizeFour, fittingSize(name, 0.8 * room, fonts.paraSizeOne));

/** The client's name above the order's number; a press opens the order's attachments. */
function OrderTitle({ route }: { route: Route }) {
  const { userFirst, userLast, orderId } = route.params;
  const mayCall = useStore(
    ({ displayNumber, callingNumber }) => displayNumber === null || (displayNumber && Boolean(callingNumber)),
  );
  const { width } = useWindowDimensions();
  const room = Math.max(width - (mayCall ? 222 : 184), LEAST);
  const name = clientName(userFirst, userLast);
  return (
    <View role="heading">
      <Pressable
        accessibilityRole="button"
        accessibilityHint="Opens the order's attachments"
        style={[styles.title, { width: room }]}
        onPress={() => open('OrderAttachments', { orderId })}
      >
        <Text
          maxFontSizeMultiplier={growth.inPlace}
          numberOfLines={1}
          style={[headerStyles.userNameHeadingText, { fontSize: sizeOf(name, room) }]}
        >
          {/* Whoever comes by a link learns it with the order: its line is there before. */}
          {name.trim() || '\u00a0'}
        </Text>
        <Text maxFontSizeMultiplier={growth.inPlace} style={headerStyles.userOrderHeadingText}>
          #{orderId}
        </Text>
      </Pressable>
    </View>
  );
}

export const orderConversationOptions = ({ route }: { route: Route }): NativeStackNavigationOptions => ({
  title: route.params.title,
  headerTitle: () => <OrderTitle route={route} />,
  headerRight: () => <OrderConversationRight />,
});

// As much above the name as its style leaves below the number: together they stand level with the arrow.
const styles = StyleSheet.create({ title: { marginLeft: -10, paddingTop: 8 } });
