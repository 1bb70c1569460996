export { JobDetails, JobDetailsTitle } from './JobDetails';
export { OpenJob } from './OpenJob';
