/*
 * Gives the seller a button to the billing portal, which opens in a web view within the app. Each
 * tap asks the server for a new address, records the event, and then opens the address or shows a
 * message if none came.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { ApiCall, COMMON_FAILURE, resultOf } from '@/core/api';
import { useSend } from '@/core/hooks';
import { open } from '@/core/navigation';
import { ShowMessage } from '@/core/notices';
import { getSeller } from '@/core/store';
import { layoutStyles } from '@/core/theme';
import { BusyButton, PageHeading } from '@/widgets';

import { useSellerOnReturn } from './useSellerOnReturn';

/** The way to the pages where memberships are paid. */
export function ManageMembership() {
  const navigation = useNavigation();
  const [send, busy] = useSend('billing portal');
  useSellerOnReturn();

  const handleCustomerPortalLink = () =>
    send(async () => {
      // Each address serves for one visit.
      const reply = await ApiCall.customerPortalLink();
      // Read after the reply rather than at the tap, so the event carries the seller's record as
      // it is by then; without a seller the fields are simply undefined.
      const { seller_id, subscription_role, subscribed } = getSeller() ?? {};
      // Comes before the link is looked at, so a reply without one is recorded too.
      MixPanelTrack.trackCustomerPortal(seller_id, subscription_role, subscribed || '');
      const link = resultOf(reply)?.url;
      // The server's own message goes first. The general one steps in when that is missing or
      // empty, so the seller isn't left without an answer.
      if (!link) ShowMessage.message(reply?.data?.message || COMMON_FAILURE);
      // Nothing opens over a screen that the seller has gone to meanwhile.
      else if (navigation.isFocused()) open('WebViewScreen', { title: 'Customer Panel', link });
    });

  return (
    <View style={styles.content}>
      <PageHeading>Manage Membership</PageHeading>
      <Text style={layoutStyles.lightTxt}>Manage your membership details & view payment history.</Text>
      <BusyButton label="Manage" busy={busy} onPress={() => void handleCustomerPortalLink()} />
    </View>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: '5%', paddingTop: 10 } });
