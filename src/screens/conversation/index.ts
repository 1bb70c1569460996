export { embedded } from './embedded';
export { OrderConversation } from './OrderConversation';
export { CommissionChip, Fact, InfoMark, SizeChartModal, useApproximateBudget } from './project';
export { TrackingDetails, type ScanEvent } from './shipment';
