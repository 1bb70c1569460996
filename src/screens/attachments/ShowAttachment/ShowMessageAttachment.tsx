interface Props {
  /** The message's `chat_img`. */
  attachment: string;
  /** Opens the conversation's gallery (`AttachmentModal`) at this picture. */
  updateImgIndex: (link: string) => void;
}

/** The files of one message, under one another. */
export function ShowMessageAttachment(_props: Props) {
  return null;
}
