import { TourStartModal } from './TourStartModal';
import { TourStep } from './TourStep';
import type { useOrdersTour } from './useOrdersTour';

/** Draws what `useOrdersTour` shows. */
export const OrdersTour = ({
  shown,
  startTour,
  closeTourStartModal,
  go,
}: ReturnType<typeof useOrdersTour>) => (
  <>
    <TourStartModal
      visibility={shown === 'start'}
      modalOff={() => void closeTourStartModal()}
      startTour={startTour}
    />
    <TourStep step={shown === 'start' ? undefined : shown} onMove={go} />
  </>
);
