import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { MixPanelTrack } from '@/core/analytics';
import { getState } from '@/core/store';
import { CategoryId } from '@/domain/categories';
import { isCompleted } from '@/domain/orderStatus';
import { useOpenOrder, usePanelRequest } from '@/screens/openOrder';
import { shipmentOfOrder, UpdateOrderStatusModal } from '@/screens/shipment';
import { BusyButton } from '@/widgets';

/** The seller goes on to complete the job once the notice about the parcel has been read. */
const UNTIL_COMPLETION = 1000;

/** Tells the client how an artwork travels. The chat may ask for it, too, whatever the order is about. */
export function Shipping({ onShipped }: { onShipped: () => void }) {
  const { order, offers, sale, paid, isStripeAccountCompleted, needsCard, reload } = useOpenOrder();
  const [isOpen, setIsOpen] = useState(false);
  // Without the offers nobody can tell: then the seller knows best.
  const mayBePaid = paid || !offers.data;

  function trackSoldItemList(action: string) {
    const record = sale ?? { id: '', order_id: order?.order_id, status: '', user_id: order?.user_id };
    MixPanelTrack.trackSalesDetails(record, getState().sellerDetails, action, '/order-inquiries');
  }

  function handleShippingDetailsPopup() {
    trackSoldItemList(`Order Status Popup ${isOpen ? 'Close' : 'View'}`);
    setIsOpen(!isOpen);
  }
  usePanelRequest('shipping', () => {
    if (!isOpen) handleShippingDetailsPopup();
  });

  function handleUpdateStatusClose(_saved: unknown, wasLeft: boolean) {
    void reload();
    if (wasLeft || !mayBePaid || isCompleted(order?.order_status)) return;
    setTimeout(onShipped, UNTIL_COMPLETION);
  }

  const isCanvas = [order?.job_category_id, order?.category_id].some((id) => id === CategoryId.canvas);
  return (
    <>
      {isCanvas && isStripeAccountCompleted && !needsCard && (
        <BusyButton
          label="Update Shipping Information"
          onPress={handleShippingDetailsPopup}
          style={styles.button}
        />
      )}
      {isOpen && order && (
        <UpdateOrderStatusModal
          shipment={shipmentOfOrder(order, sale)}
          source="order-inquiries"
          orderStatus="Shipped"
          paidOrder={mayBePaid}
          trackSalesDetails={trackSoldItemList}
          getDetails={handleUpdateStatusClose}
          handleUpdateOrderStatusModal={handleShippingDetailsPopup}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ button: { width: '90%', marginHorizontal: '5%' } });
