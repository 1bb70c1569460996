import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Longer than between the two taps of a double tap. */
const UNTIL_NEXT_TAP = 300;

/**
 * Whoever taps twice on what closes at the first tap means nothing that lies below. There, the second one took away
 * another item of an offer. `open` is the number of overlays that are seen.
 */
export function SecondTap({ open }: { open: number }) {
  const [last, setLast] = useState({ open, isClosing: false });
  if (open !== last.open) setLast({ open, isClosing: open < last.open });

  useEffect(() => {
    if (!last.isClosing) return;
    const timer = setTimeout(() => setLast({ ...last, isClosing: false }), UNTIL_NEXT_TAP);
    return () => clearTimeout(timer);
  }, [last]);

  // Android would leave out a view that draws nothing.
  return (
    last.isClosing && <View collapsable={false} style={[StyleSheet.absoluteFill, { zIndex: open + 1 }]} />
  );
}
