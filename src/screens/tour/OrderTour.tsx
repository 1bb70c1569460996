import { createContext, useContext, useState, type ReactNode } from 'react';

import { useOnTrue } from '@/core/hooks';
import { open, useLeave } from '@/core/navigation';
import { actions, getState, useStore } from '@/core/store';
import { closeEditors } from '@/domain/orderEditors';
import { isCompleted, StatusId } from '@/domain/orderStatus';
import { jumpTo, useOpenOrder } from '@/screens/openOrder';
import { useIsMarked } from '@/widgets/spotlight';

import { tourIsTaken, trackTour, trackTourSteps } from './report';
import { steps, wayOf, type Deed, type Move, type StepName, type StepPlace } from './steps';
import { TourStep } from './TourStep';
import { useArrival } from './useArrival';

const TourPlace = createContext<StepPlace | undefined>(undefined);

/** Where the tour has led the seller within the open order. */
export const useTourPlace = () => useContext(TourPlace);

interface Props {
  /** Orders that are only read have none. */
  hasPanel: boolean;
  children: ReactNode;
}

/** Leads a new artist through a sample order. Leaving the order ends it, whichever way. */
export function OrderTour({ hasPanel, children }: Props) {
  const { orderId, order, dummyOrder, isReady, offers, panelRequest, askPanel } = useOpenOrder();
  const leave = useLeave();
  const tab = useStore((state) => state.activeOrderConvTab);
  const isEditorOpen = useStore((state) => state.offerAddEditView);
  const isFormThere = useIsMarked('documentLines');
  const [step, setStep] = useState<StepName | undefined>(() =>
    dummyOrder && getState().productTourActive ? 'projectDetails' : undefined,
  );
  const place = step && steps[step].place;

  const isPanelThere = tab === 'invoice' && !isEditorOpen && isReady && offers.state !== 'loading';
  const isThere: Record<StepPlace, boolean> = {
    orders: false,
    chat: tab === 'chat' && isReady,
    panel: isPanelThere,
    status: isPanelThere,
    editor: isEditorOpen && isFormThere,
    summary: isEditorOpen,
    order: true,
  };
  const status = order?.order_status;
  const canOpen = (its: StepPlace) => {
    if (its === 'panel') return hasPanel;
    if (its === 'status') return !isCompleted(status) && status !== StatusId.lost;
    return its !== 'summary' || Boolean(offers.data?.length);
  };

  const deeds: Record<Deed, () => void> = {
    openPanel: () => jumpTo('invoice'),
    openEditor() {
      actions.showInvoiceTour(true);
      askPanel('tour');
    },
    closeEditor() {
      closeEditors();
      actions.showInvoiceTour(false);
      actions.setProductTourFinal(true);
    },
    closing: () => actions.setProductTourFinal(false),
  };

  async function finish() {
    setStep(undefined);
    actions.showInvoiceTour(false);
    actions.showProductTour(false);
    actions.setProductTourFinal(false);
    leave();
    await tourIsTaken();
    trackTour('Finish', orderId);
  }

  function go(move: Move) {
    const { to, event, does } = wayOf(move, canOpen);
    if (!to) return void finish();
    if (does) deeds[does]();
    if (steps[to].place === 'orders') {
      setStep(undefined);
      open('Order', { productTourBack: true });
    } else setStep(to);
    if (event) trackTourSteps(event, orderId);
  }

  // The editor may refuse to open, or be closed while it loads.
  const isEditorMissing =
    (place === 'editor' || place === 'summary') && !isEditorOpen && panelRequest !== 'tour';
  useOnTrue(isEditorMissing, () => go({ to: 'offerDetails', does: 'closeEditor' }));
  // An order that is archived meanwhile loses its panel.
  const isPanelMissing = !hasPanel && place !== undefined && place !== 'chat' && place !== 'order';
  useOnTrue(isPanelMissing, () => go({ to: 'thankYou', does: 'closing' }));

  const shown = place && isThere[place] ? step : undefined;
  const isArriving = useArrival(shown && place);
  return (
    <>
      <TourPlace value={place}>{children}</TourPlace>
      <TourStep
        step={shown}
        isArriving={isArriving}
        next={step && wayOf(steps[step].next, canOpen)}
        onMove={go}
      />
    </>
  );
}
