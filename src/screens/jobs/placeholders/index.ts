export { JobBlockInActiveSekeletonLoader } from './JobBlockInActiveSekeletonLoader';
export { JobBlockSkeletonLoader } from './JobBlockSkeletonLoader';
export { JobsPlaceholder } from './JobsPlaceholder';
export { OpenJobSkeletonLoader } from './OpenJobSkeletonLoader';
