/*
 * Draws the paths on a canvas of its own, leaving `_view` unused, and returns the PNG as base64
 * text.
 */
import type { View } from 'react-native';

import type { Drawing } from './drawing';

export async function drawingToPng(_view: View, { paths, width, height, strokeWidth }: Drawing) {
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width, height });
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = 'white';
  // Without this the background would be transparent.
  pen.fillRect(0, 0, width, height);
  Object.assign(pen, { lineWidth: strokeWidth, lineCap: 'round', lineJoin: 'round' });
  for (const path of paths) pen.stroke(new Path2D(path));
  // Drops the data URL's prefix, up to its comma.
  return canvas.toDataURL('image/png').split(',').pop()!;
}
