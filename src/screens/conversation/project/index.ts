export { CommissionChip } from './CommissionChip';
export { Fact } from './Fact';
export { openProjectDetails, ProjectDetails } from './ProjectDetails';
export { RenderNumberOfArtist } from './RenderNumberOfArtist';
export { SizeChartModal } from './SizeChart/SizeChartModal';
export { useApproximateBudget } from './useApproximateBudget';
