import { useRef, type ReactNode, type RefObject } from 'react';
import { ScrollView } from 'react-native';

interface Props {
  /** Of each page. */
  width: number;
  scroller?: RefObject<ScrollView | null>;
  /** Told whenever another page has come into view. */
  onPage: (index: number) => void;
  children: ReactNode;
}

/** Pages side by side, of which one is seen at a time. */
export function Pager({ width, scroller, onPage, children }: Props) {
  const seen = useRef(0);

  function see(index: number) {
    if (index === seen.current) return;
    seen.current = index;
    onPage(index);
  }

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      disableIntervalMomentum
      bounces={false}
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      scrollEventThrottle={50}
      onScroll={({ nativeEvent }) => see(Math.round(nativeEvent.contentOffset.x / width))}
      style={{ width, flexGrow: 0 }}
    >
      {children}
    </ScrollView>
  );
}
