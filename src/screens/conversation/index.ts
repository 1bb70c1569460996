export { OrderConversation } from './OrderConversation';
export { CommissionChip, Fact, SizeChartModal, useApproximateBudget } from './project';
