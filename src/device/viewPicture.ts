import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** A view as the base64 text of a JPEG picture, with as many pixels as the view is laid out over. */
export const viewToJpeg = (view: View): Promise<string> =>
  captureRef(view, {
    format: 'jpg',
    quality: 0.9,
    result: 'base64',
    // Draws the view itself on iOS, not what the screen shows of it, which may be smaller.
    useRenderInContext: true,
  });
