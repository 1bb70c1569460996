import { useContext, useEffect, useRef } from 'react';

import { useIsHere } from '@/core/navigation';
import { isEditing } from '@/domain/orderEditors';
import { IsShown } from '@/widgets/KeptPage';
import { layer } from '@/widgets/overlay';

/**
 * Gives what tells, after a wait, whether the seller has stayed on the page around. If not, nothing may open any more: they
 * may be writing elsewhere in the order, or in a dialog over this page. `inEditor` is for what stands in the editor of a
 * document, which takes the place of the panel.
 */
export function useHasStayed({ inEditor = false } = {}) {
  const isHere = useIsHere();
  const isShown = useContext(IsShown);
  const isPageShown = useRef(isShown);
  useEffect(() => {
    isPageShown.current = isShown;
  }, [isShown]);
  return () => isHere() && isPageShown.current && isEditing() === inEditor && !layer.hasDialog();
}
