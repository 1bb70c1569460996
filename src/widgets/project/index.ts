export { CommissionChip } from './CommissionChip';
export { Fact } from './Fact';
export { MapQuestion } from './MapQuestion';
export { PlaceFact } from './PlaceFact';
export { SizeChartModal } from './SizeChart/SizeChartModal';
export { useApproximateBudget } from './useApproximateBudget';
