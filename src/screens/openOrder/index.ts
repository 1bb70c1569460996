export { attachDocument } from './attachDocument';
export { OpenOrderProvider, useOpenOrder, type OpenOrder, type PanelRequest } from './context';
export { jumpTo, type Tab } from './jumpTo';
export { openInStore } from './openInStore';
export { usePanelRequest } from './panelRequest';
export {
  balanceRequest,
  clientBalance,
  isPartlyPaid,
  paymentsOf,
  payoutsOf,
  releaseRequest,
  requestFor,
  type PaymentRequest,
} from './payments';
export type { OrderState } from './types';
export { useOrderState } from './useOrderState';
export { useRequests } from './useRequests';
