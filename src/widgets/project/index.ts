export { CommissionChip } from './CommissionChip';
export { Fact } from './Fact';
export { Heading } from './Heading';
export { MapQuestion } from './MapQuestion';
export { Mark } from './marks';
export { PlaceFact } from './PlaceFact';
export { SizeChartModal } from './SizeChart/SizeChartModal';
export { useApproximateBudget } from './useApproximateBudget';
