export { attachDocument } from './attachDocument';
export { useOpenOrder, type Loaded, type OpenOrder } from './context';
export { jumpTo, type Tab } from './jumpTo';
export { mayActOrTell } from './mayActOrTell';
export { OpenOrderProvider } from './OpenOrderProvider';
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
export { refreshMeetings } from './refreshMeetings';
export { ofOrder, stillOpen } from './stillOpen';
export { usePanelRequest } from './usePanelRequest';
export { useReturn } from './useReturn';
