export { JobDetails, JobDetailsTitle } from './JobDetails';
