export { OrderCommission } from './OrderCommission';
export { openProjectDetails, ProjectDetails } from './ProjectDetails';
export { RenderNumberOfArtist } from './RenderNumberOfArtist';
