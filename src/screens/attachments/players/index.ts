export { AttachmentModal } from './AttachmentModal';
export { QlyAudio } from './QlyAudio';
export { QlyVideo } from './QlyVideo';
