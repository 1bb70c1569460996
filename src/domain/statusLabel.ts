import { getState } from '@/core/store';

/** What the server calls a status. */
export const statusLabel = (status: number | undefined) =>
  getState().orderStatusList.find(({ order_status_id }) => order_status_id === status)?.order_status ?? '';
