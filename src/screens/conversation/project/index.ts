export { CommissionChip } from './CommissionChip';
export { openProjectDetails, ProjectDetails } from './ProjectDetails';
export { RenderNumberOfArtist } from './RenderNumberOfArtist';
export { SizeChartModal } from './SizeChart/SizeChartModal';
