interface Props {
  arrayOfImages: string[];
  /** Counted from 0. */
  index: number;
  visibility: boolean;
  closeAttachmentModal: () => void;
}

/** Pictures to swipe through and zoom into. It reads its properties when it is created: draw it only while open. */
export function AttachmentModal(_props: Props) {
  return null;
}
