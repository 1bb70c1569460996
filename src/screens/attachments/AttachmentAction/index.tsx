import type { ReactNode } from 'react';

import type { UploadedFile } from '@/core/records';
import { showSheet } from '@/widgets/sheet';

export type AttachmentSource =
  | 'send_message'
  | 'counter_otp'
  | 'update_experience'
  | 'update_experience_mural'
  | 'update_shipping_details';

interface Props {
  source: AttachmentSource;
  /** The files held by the host, which keeps each list that `imageChangeHandler` hands it. */
  getImageList: UploadedFile[];
  imageChangeHandler: (files: UploadedFile[]) => void;
  /** True while files are on their way: the host holds its send button back. */
  actionButtonDisableHandler?: (disabled: boolean) => void;
  /** The client's payments: one is enough to let PDFs through unread. */
  buyerPayment?: readonly unknown[] | null;
  purchasedProductOrder?: unknown;
  /** Said in analytics. */
  pathname: string;
  /** Stands in the upload area, which "send_message" doesn't have. */
  content?: ReactNode;
}

/** Asks where to take files from. For hosts with an attach button of their own. */
export const showAttachmentSheet = (source: AttachmentSource) =>
  showSheet(`attachments_actionsheet_${source}`);

/** Picks, checks and uploads files. Key it by the order or form that they are for. */
export function AttachmentAction(_props: Props) {
  return null;
}
