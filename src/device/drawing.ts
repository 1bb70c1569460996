import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

export interface Drawing {
  /** One line each, in the notation of SVG. */
  paths: string[];
  width: number;
  height: number;
  strokeWidth: number;
}

/** A drawing, shown in `view`, as the base64 text of a PNG picture. */
export const drawingToPng = (view: View, _drawing: Drawing): Promise<string> =>
  captureRef(view, { format: 'png', result: 'base64' });
