export { AttachmentModal } from './AttachmentModal';
export { audioPicture, QlyAudio } from './QlyAudio';
export { QlyVideo } from './QlyVideo';
