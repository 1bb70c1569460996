import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import type { StackParams } from '@/core/navigation';
import { getState } from '@/core/store';
import { buttonStyles, layoutStyles } from '@/core/theme';
import { isCancelled } from '@/domain/orderFacts';
import { OrderCompleteModal } from '@/screens/completion';
import { shipmentOfSale, TrackingDetails, UpdateOrderStatusModal, useTracking } from '@/screens/shipment';
import { BusyButton, ScrollPage, Shape, StepTracker } from '@/widgets';

import { CANCELLED, stepsOf } from '../rules';

import { Artwork } from './Artwork';
import { Delivery } from './Delivery';
import { Section } from './Section';
import { Tracking } from './Tracking';
import { useSale } from './useSale';
import { useSaleCompletion } from './useSaleCompletion';

/** Stands where the carrier's steps will be. */
const TrackingDetailsSkeletonLoader = () => (
  <View role="progressbar" accessibilityLabel="Loading the tracking" style={styles.row}>
    <Shape width={16} height={240} />
    <View style={styles.bars}>
      {[0, 1, 2, 3, 4].map((step) => (
        <Shape key={step} width="70%" height={14} />
      ))}
    </View>
  </View>
);

/** One sale: what was bought, how far it is on its way to the client, and where it goes. */
export function SalesDetails() {
  const { params } = useRoute<RouteProp<StackParams, 'SalesDetails'>>();
  const open = useSale(params.data);
  const { sale } = open;
  const completion = useSaleCompletion(open);
  const { trackingId, trackingDetails, state } = useTracking(sale);
  const [isStatusOpen, setStatusOpen] = useState(false);

  const track = (action: string) =>
    MixPanelTrack.trackSalesDetails(sale, getState().sellerDetails, action, '/sales');

  const viewed = useEffectEvent(() => track('View Drawer'));
  useEffect(() => viewed(), []);

  function handleUpdateOrderStatusModal() {
    track(`Order Status Popup ${isStatusOpen ? 'Close' : 'View'}`);
    setStatusOpen(!isStatusOpen);
    // The screen may have stood open while the parcel was told of on the web.
    if (!isStatusOpen) void open.reload();
  }

  return (
    <ScrollPage contentContainerStyle={styles.content}>
      <Artwork sale={sale} />
      <Section
        title="Order Status"
        action={
          <BusyButton
            label="Update Status"
            onPress={handleUpdateOrderStatusModal}
            style={styles.button}
            textStyle={buttonStyles.btntxtSmall}
          />
        }
      >
        {isCancelled(sale) && (
          <Text style={[layoutStyles.regularTxtSmall, layoutStyles.redTxt]}>{CANCELLED}</Text>
        )}
        <StepTracker steps={stepsOf(sale)} />
      </Section>
      <Tracking sale={sale} />
      {trackingId && state === 'loading' && <TrackingDetailsSkeletonLoader />}
      {trackingId && trackingDetails.length > 0 && (
        <TrackingDetails
          source="sales"
          trackingDetails={trackingDetails}
          trackingId={trackingId}
          orderId={sale.order_id}
          userId={sale.user_id}
        />
      )}
      <Delivery sale={sale} />
      {isStatusOpen && (
        <UpdateOrderStatusModal
          shipment={shipmentOfSale(sale)}
          source="sales"
          orderStatus={sale.status}
          paidOrder
          trackSalesDetails={track}
          getDetails={(saved) => void completion.offer(saved)}
          handleUpdateOrderStatusModal={handleUpdateOrderStatusModal}
        />
      )}
      {completion.completing && (
        <OrderCompleteModal
          order={completion.completing}
          experienceFormSubmitSuccess={open.markCompleted}
          closeExperienceModal={completion.close}
        />
      )}
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, padding: 20, paddingBottom: 45 },
  button: { width: 'auto', minHeight: 40, marginVertical: 0, paddingHorizontal: 14 },
  row: { flexDirection: 'row', gap: 20, paddingLeft: 12, marginTop: 20 },
  bars: { flex: 1, justifyContent: 'space-around' },
});
