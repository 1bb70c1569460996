/** A file that the seller has chosen on the device. */
export interface PickedFile {
  name: string;
  /** What the picker calls its type; empty when it doesn't say. */
  type: string;
  size: number;
  /** Where the device keeps it, for `sendFile`. */
  uri: string;
}

/** How a picture is cropped, in pixels. */
export interface Crop {
  width: number;
  height: number;
  /** A free frame has any shape that fits into this size. A circle is only drawn: the picture is a square. */
  frame: 'fixed' | 'circle' | 'free';
}
