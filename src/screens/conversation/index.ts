export { OrderConversation } from './OrderConversation';
export { CommissionChip, Fact, InfoMark, SizeChartModal, useApproximateBudget } from './project';
