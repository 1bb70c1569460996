import type { ReactNode } from 'react';

import type { UploadedFile } from '@/core/records';

export type AttachmentSource =
  | 'send_message'
  | 'counter_otp'
  | 'update_experience'
  | 'update_experience_mural'
  | 'update_shipping_details';

/** What a screen gives the picker, and what it is told. */
export interface Host {
  source: AttachmentSource;
  /** The files held by the host, which keeps each list that `imageChangeHandler` hands it. */
  getImageList: UploadedFile[];
  imageChangeHandler: (files: UploadedFile[]) => void;
  /** What is still being uploaded when the host is left goes on, and is added here unless it is open again. */
  keeping: { name: string; add: (files: UploadedFile[]) => void };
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
