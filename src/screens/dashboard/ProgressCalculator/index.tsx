import { useEffect, useState, useSyncExternalStore } from 'react';

import { actions, getState, useServiceData, useStore } from '@/core/store';
import { ModalCard } from '@/widgets';
import { layer } from '@/widgets/overlay';

import { Checklist } from './Checklist';
import { useReloads } from './useReloads';
import { createWriteBack } from './writeBack';

/** Looks at the score whenever the records that decide it have changed. */
function useWriteBack() {
  const [writeBack] = useState(createWriteBack);
  const service = useServiceData();
  const subCategories = useStore((state) => state.allSubCategoriesList);

  useEffect(() => void writeBack(), [writeBack, service, subCategories]);
}

const close = () => {
  if (getState().showProgressModal) actions.showProgressModal(false);
};

const screenInFront = () => layer.current().screen;

/**
 * The one owner of the profile's score: tells the server when it changes, and opens the list of what is missing
 * wherever a screen asks for it with `actions.showProgressModal(true)`.
 */
export function ProgressCalculator() {
  useReloads();
  useWriteBack();
  const isOpen = useStore((state) => state.showProgressModal);
  const screen = useSyncExternalStore(layer.subscribe, screenInFront);

  // On the next screen nobody has asked for it.
  useEffect(() => close, [screen]);

  return (
    <ModalCard
      visible={isOpen}
      onClose={close}
      accessibilityLabel="Incomplete Fields"
      style={{ maxHeight: '85%' }}
    >
      <Checklist onClose={close} />
    </ModalCard>
  );
}
