/** A file that the seller has chosen on the device. */
export interface PickedFile {
  name: string;
  /** What the picker calls its type; empty when it doesn't say. */
  type: string;
  size: number;
  /** Where the device keeps it, for `sendFile`. */
  uri: string;
}
