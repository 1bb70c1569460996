/*
 * Shows where a parcel stands, inline for a sale and behind a button for an order, and opens a
 * sheet with more. The sheet switches between the steps and the full history through one flag,
 * which closing sets back to its start. What the user opens is also reported to analytics, under
 * the path that belongs to the source.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { MixPanelTrack } from '@/core/analytics';
import type { Id } from '@/core/api';
import { config } from '@/core/config';
import { openLinkInWebView } from '@/core/helpers';
import type { ScanEvent } from '@/core/records';
import { getState } from '@/core/store';
import { hideSheet, Sheet, showSheet } from '@/widgets/sheet';

import { InlineSteps } from './InlineSteps';
import { RenderTrackingSteps } from './RenderTrackingSteps';
import { TrackingSheet } from './TrackingSheet';
import { TrackProduct } from './TrackProduct';

const SHEET = 'tracking_history_sheet';
/** The sheet is gone by then. */
const UNTIL_PAGE_OPENS = 500;

interface Props {
  trackingDetails: ScanEvent[];
  /** Below a sale's details, or above an order's message box. */
  source: 'sales' | 'orders';
  trackingId: string;
  orderId: Id | null | undefined;
  userId: Id | null | undefined;
}

/** Where a parcel stands that the seller has sent. */
export function TrackingDetails({ trackingDetails, source, trackingId, orderId, userId }: Props) {
  const inSales = source === 'sales';
  // A sale has its steps in the page already, so its sheet starts with the history and gets no way
  // back. An order starts with the steps.
  const [showsHistory, showHistory] = useState(inSales);

  function trackMixpanel(action: string) {
    const pathname = inSales ? '/sales' : '/orders-inquiries';
    // Read at the moment of the report, so a change of the seller doesn't render this again.
    const sellers = getState().sellerDetails;
    MixPanelTrack.shipmentInformation(orderId, userId, sellers, trackingId, 'FedEx', action, pathname);
  }

  // Reads the current props without making them dependencies, so the effect below runs again for
  // new tracking details alone. An order reports its view when the sheet is opened.
  const viewed = useEffectEvent(() => {
    if (inSales) trackMixpanel('View');
  });
  useEffect(() => viewed(), [trackingDetails]);

  function handleOpenActionSheet() {
    showSheet(SHEET);
    trackMixpanel(inSales ? 'View More Details' : 'View');
  }

  function handleCloseActionSheet() {
    // Waits until the sheet is hidden, or its content would switch while still in sight.
    void hideSheet(SHEET).then(() => showHistory(inSales));
  }

  function changeFormStep() {
    showHistory(true);
    trackMixpanel('View More Details');
  }

  function openInWebView() {
    handleCloseActionSheet();
    trackMixpanel('View on FedEx Website');
    // Encoded, so that a character such as & in the number can't end the parameter early.
    const page = `${config.carrierUrl}/fedextrack/?trknbr=${encodeURIComponent(trackingId)}`;
    setTimeout(() => openLinkInWebView('FedEx Tracking', page), UNTIL_PAGE_OPENS);
  }

  return (
    <>
      {inSales ? (
        <InlineSteps scans={trackingDetails} onMore={handleOpenActionSheet} />
      ) : (
        <TrackProduct onPress={handleOpenActionSheet} />
      )}
      <Sheet id={SHEET} label="Tracking">
        {() => (
          <TrackingSheet
            scans={trackingDetails}
            showsHistory={showsHistory}
            onBack={inSales ? undefined : () => showHistory(false)}
            onClose={handleCloseActionSheet}
            onOpenCarrier={openInWebView}
          >
            <RenderTrackingSteps scans={trackingDetails} indented onMore={changeFormStep} />
          </TrackingSheet>
        )}
      </Sheet>
    </>
  );
}
