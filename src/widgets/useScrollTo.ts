import { createContext, useContext, useState } from 'react';
import type { ScrollView, View } from 'react-native';

/** The toolkit's types leave out the view that holds what is scrolled. */
type Scroll = ScrollView & { getInnerViewRef: () => View | null };

/** Given by what scrolls, to what it holds. */
export const ScrollToContext = createContext<(view: View | null, below?: number) => void>(() => {});

/** Brings a view to the top of what scrolls around it, or that far below. */
export const useScrollTo = () => useContext(ScrollToContext);

/** For what scrolls: `<ScrollToContext value={scrollTo}><ScrollView ref={ref}>`. */
export function useScrolling() {
  const [held] = useState<{ scroll: Scroll | null }>({ scroll: null });
  const [scrolling] = useState(() => ({
    ref: (scroll: ScrollView | null) => void (held.scroll = scroll as Scroll | null),
    scrollTo(view: View | null, below = 0) {
      const content = held.scroll?.getInnerViewRef();
      if (content)
        view?.measureLayout(content, (_, y) => held.scroll?.scrollTo({ y: Math.max(y - below, 0) }));
    },
  }));
  return scrolling;
}
