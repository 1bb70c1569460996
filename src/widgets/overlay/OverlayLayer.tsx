import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';

import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import { onSystemBack } from '@/device/back';

import { Boundary } from '../Boundary';
import { FadeIn } from '../FadeIn';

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

  // One for all dialogs that follow each other: one for each would add up to black. The others only shade what they
  // open over, and come with their own card: moved above a white one, this would flash.
  const isOverDialog = (place: number) => Boolean(seen[place]?.dims && seen[place - 1]?.dims);
  const dimmed = seen.findLastIndex(({ dims }, place) => dims && !isOverDialog(place)) + 1;
  const dimness = dimmed > 0 && (
    <FadeIn key="dimness" pointerEvents="none" style={[styles.dimness, { zIndex: dimmed }]} />
  );

  const drawn = entries.map((entry) => {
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
        {isOverDialog(place) && <FadeIn pointerEvents="none" style={styles.shade} />}
        <Boundary onFail={() => giveUp(entry)}>{entry.node}</Boundary>
      </Reachable>
    );
  });
  return [dimness, ...drawn];
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  dimness: { ...StyleSheet.absoluteFill, backgroundColor: '#000000ab' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: '#00000055' },
});
