interface Props {
  arrayOfAttachments: string[];
  /** False where files that need a screen of their own don't open. */
  opensScreens?: boolean;
}

/** Square tiles, which the host places in its own row. */
export function ShowAttachment(_props: Props) {
  return null;
}
