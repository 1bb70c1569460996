import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';

import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import { onSystemBack } from '@/device/back';

import { Boundary } from '../Boundary';

import { layer, type Entry } from './layer';
import { Reachable } from './Reachable';

function closeTopmost() {
  const top = layer.current().seen.at(-1);
  top?.onClose();
  return top !== undefined;
}

function giveUp({ onClose }: Entry) {
  onClose();
  ShowMessage.message(COMMON_FAILURE);
}

/** The one place where overlays are drawn. */
export function OverlayLayer() {
  const { entries, seen, begun } = useSyncExternalStore(layer.subscribe, layer.current);
  const top = seen.at(-1);
  const isOpen = top !== undefined;
  // Whoever listens last hears of it first, and the screens below may listen too.
  useEffect(() => (isOpen ? onSystemBack(closeTopmost) : undefined), [isOpen]);

  return entries.map((entry) => {
    if (!begun.includes(entry.id)) return null;
    const place = seen.indexOf(entry);
    const hidden = place < 0;
    return (
      <Reachable
        key={entry.id}
        style={[StyleSheet.absoluteFill, hidden ? styles.hidden : { zIndex: place + 1 }]}
        pointerEvents="box-none"
        accessibilityViewIsModal={entry === top}
        reachable={entry === top}
        takesFocus
      >
        <Boundary onFail={() => giveUp(entry)}>{entry.node}</Boundary>
      </Reachable>
    );
  });
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
