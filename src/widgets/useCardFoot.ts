import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';

import { footHeight, onMeasure } from '@/core/notices';

import { useOverlayFoot } from './ScreenFoot';

/** As high as a notice of a few lines. */
const NOTICE = 130;

/**
 * For what is pressed at the end of a card: a view that is given this has notices above it, unless they find room
 * below the card.
 */
export function useCardFoot() {
  const window = useWindowDimensions();
  const ref = useRef<View>(null);
  const [height, setHeight] = useState(0);
  useOverlayFoot(height);

  const measure = () =>
    ref.current?.measureInWindow((_x, top, _width, tall) => {
      const isLow = top + tall > window.height - NOTICE - footHeight(false);
      // Above a tall one there must be room for the notice itself.
      const most = window.height - 1.5 * NOTICE;
      setHeight(isLow ? Math.min(Math.max(window.height - top, 0), most) : 0);
    });
  const measureAgain = useEffectEvent(measure);
  useEffect(() => onMeasure(() => measureAgain()), []);
  return { ref, onLayout: measure };
}
