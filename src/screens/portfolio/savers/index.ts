export { FollowersModal } from './FollowersModal';
export { SavedArts } from './SavedArts';
export { SavedArtsFollowersModal } from './SavedArtsFollowersModal';
export { SavesChip } from './SavesChip';
