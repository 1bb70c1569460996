import { COMMON_FAILURE, ShowMessage } from '@/core/notices';

import type { Response, ServerReply } from './operation';

type Reply<Result> = Response<ServerReply<Result>>;

/** Whether the server did what the seller asked for. If not, the seller is told. */
export function accepted<Result>(response: Reply<Result> | undefined): response is Reply<Result> {
  if (response?.data?.success) return true;
  ShowMessage.message(response?.data?.message || COMMON_FAILURE);
  return false;
}

/** The rows of a successful reply, none for its empty text, and nothing when it failed. */
export function rowsOf<Row>(response: Reply<Row[]> | undefined): Row[] | undefined {
  if (!response?.data?.success) return undefined;
  return Array.isArray(response.data.result) ? response.data.result : [];
}
