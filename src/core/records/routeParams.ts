import type { Job, JobListType } from './job';
import type { OrderStatusListItem } from './orderSummary';

/** The conversation fills in from the order whatever its opener doesn't know. */
export interface OrderConversationParams {
  orderId: number | string;
  title?: string;
  userFirst?: string;
  userLast?: string;
  userId?: number | string;
  /** False makes the conversation mark its messages as read. */
  isRead?: boolean;
  artistEmail?: string;
  orderStatusList?: OrderStatusListItem[];
  createdDate?: string;
  /** The sample order of the product tour: nothing can be sent. */
  dummyOrder?: boolean;
  isStripeAccountCompleted?: boolean;
}

/** `jobId` from a link or a push message; the job as a list had it, and which list, from a card or the map. */
export interface JobDetailsParams {
  jobId?: number | string;
  /** Null once the server has said that the job is gone. */
  details?: Job | null;
  jobListType?: JobListType;
}

export interface WebViewScreenParams {
  link: string;
  title?: string;
  type?: 'profile' | 'accounts' | 'orders' | 'jobs';
  paymentStatus?: '' | 'failed' | 'success';
  linkToOpen?: string | null;
  /** A calendar file: there is no page to stay on. */
  isICS?: boolean;
}

export interface PdfScreenParams {
  link: string;
}
