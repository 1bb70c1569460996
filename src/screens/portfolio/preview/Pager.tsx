import type { ReactNode, RefObject } from 'react';
import { ScrollView } from 'react-native';

interface Props {
  /** Of each page. */
  width: number;
  scroller?: RefObject<ScrollView | null>;
  onPage: (index: number) => void;
  children: ReactNode;
}

/** Pages side by side, of which one is seen at a time. */
export const Pager = ({ width, scroller, onPage, children }: Props) => (
  <ScrollView
    ref={scroller}
    horizontal
    pagingEnabled
    disableIntervalMomentum
    bounces={false}
    showsHorizontalScrollIndicator={false}
    decelerationRate="fast"
    scrollEventThrottle={50}
    onScroll={({ nativeEvent }) => onPage(Math.round(nativeEvent.contentOffset.x / width))}
    style={{ width, flexGrow: 0 }}
  >
    {children}
  </ScrollView>
);
