export { EditProfile } from './EditProfile';
export { profileForms } from './forms';
