/*
 * Lays the pages side by side in a `Pager`, scrolls on to the next by a timer while the screen is
 * focused, and marks the current one in a row of dots. The timer only scrolls; `page` changes when
 * `Pager` calls `onPage`, which in turn sets the next target.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState, type ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View, type ScrollView } from 'react-native';

import { colors } from '@/core/theme';
import { Pager } from '@/widgets';

const PAUSE = 5000;

/** Pages that turn by themselves, one after the other, until they are turned by hand. */
export function Carousel({ pages }: { pages: ReactElement[] }) {
  const width = useWindowDimensions().width * 0.9;
  const [page, setPage] = useState(0);
  const focused = useIsFocused();
  const scroller = useRef<ScrollView>(null);
  // Wraps at the end: with 11 pages, page 10 gives 11 % 11 = 0. The list needs at least one page,
  // as a remainder by zero is NaN.
  const next = (page + 1) % pages.length;

  // A change of page restarts the full pause.
  useEffect(() => {
    if (!focused) return undefined;
    const timer = setInterval(() => scroller.current?.scrollTo({ x: next * width, animated: true }), PAUSE);
    return () => clearInterval(timer);
  }, [focused, next, width]);

  return (
    <View>
      <Pager width={width} scroller={scroller} onPage={setPage}>
        {pages.map((preview) => (
          <View key={preview.key} style={[styles.page, { width }]}>
            {preview}
          </View>
        ))}
      </Pager>
      <View aria-hidden style={styles.dots}>
        {pages.map(({ key }, index) => (
          <View key={key} style={[styles.dot, index === page && styles.current]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the highest of them.
  page: { flexGrow: 1 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 16 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.stormColor },
  current: { backgroundColor: colors.secondaryBlack },
});
