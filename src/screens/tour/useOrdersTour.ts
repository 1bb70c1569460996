import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useOnTrue } from '@/core/hooks';
import { actions, getState } from '@/core/store';

import { tourIsTaken, trackTour, trackTourSteps } from './report';
import type { Move } from './steps';

/** A tab that was only passed through shows nothing. */
const UNTIL_OFFERED = 500;

type Shown = 'start' | 'statusBar' | 'newLead';

interface Options {
  /** Nothing is shown over a screen that still loads. */
  isLoaded: boolean;
  /** Opens the sample, and tells whether there is one. */
  openSample: () => boolean;
}

/** The beginning of the tour: its offer, and the two steps on the Orders tab. */
export function useOrdersTour({ isLoaded, openSample }: Options) {
  const [shown, show] = useState<Shown>();
  const { params } = useRoute();
  const isFocused = useIsFocused();

  const isFirstVisit = useRef(true);
  useOnTrue(!isFocused, () => {
    isFirstVisit.current = false;
    show(undefined);
  });

  const showWhatIsDue = useEffectEvent(() => {
    if (!getState().productTourActive || shown) return;
    // Its presence alone says that the seller has come back from the step after these.
    if (params && 'productTourBack' in params) show('newLead');
    else if (!isFirstVisit.current) show('start');
  });
  useEffect(() => {
    if (!isFocused || !isLoaded) return;
    const timer = setTimeout(() => showWhatIsDue(), UNTIL_OFFERED);
    return () => clearTimeout(timer);
  }, [isFocused, isLoaded]);

  return {
    shown,
    triggerTourStartModal() {
      actions.showProductTour(true);
      show('start');
      trackTour('Start');
    },
    startTour() {
      show('statusBar');
      trackTourSteps(1);
    },
    async closeTourStartModal() {
      show(undefined);
      actions.showProductTour(false);
      await tourIsTaken();
      trackTour('Skip');
    },
    go({ to, event }: Move) {
      if (to === 'statusBar' || to === 'newLead') show(to);
      else {
        show(undefined);
        // Without an order there is nothing to lead through.
        if (!openSample()) return actions.showProductTour(false);
      }
      if (event) trackTourSteps(event);
    },
  };
}
