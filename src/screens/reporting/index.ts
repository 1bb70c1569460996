export { ReportSpamModal } from './ReportSpamModal';
