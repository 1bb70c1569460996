export { Picture } from './Picture';
export { Profile } from './Profile';
export { SocialProfiles } from './SocialProfiles';
export { useTexts } from './useTexts';
