import { createContext, useContext, useState } from 'react';
import { Platform, TextInput, type ScrollView, type View } from 'react-native';

/** The toolkit's types leave out the view that is seen and the one that it scrolls. */
type Scroll = ScrollView & Record<'getNativeScrollRef' | 'getInnerViewRef', () => View | null>;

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
    /**
     * For `onLayout` of a scroll that makes room for the keyboard: what is typed in doesn't end up below its edge.
     * Android and browsers see to that by themselves.
     */
    keepField() {
      const field = Platform.OS === 'ios' ? TextInput.State.currentlyFocusedInput() : null;
      const { scroll } = held;
      const content = scroll?.getInnerViewRef();
      if (!field || !content) return;
      field.measureLayout(content, (left, y, width, height) =>
        field.measureInWindow((x, top) =>
          scroll!.getNativeScrollRef()?.measureInWindow((edgeX, edge, breadth, room) => {
            if (top + height <= edge + room) return;
            scroll!.scrollTo({ y: Math.min(y, y + height - room), animated: false });
          }),
        ),
      );
    },
  }));
  return scrolling;
}
