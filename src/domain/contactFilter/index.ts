export { findContactDetails, type Found } from './findContactDetails';
export { handleInstagramUserName, withoutHandle } from './instagram';
export { meetingHosts } from './lists';
export { announcementRules, conversationRules, jobAnswerRules, profileRules, type Rules } from './rules';
export { holdsAny, wholeWords } from './words';
