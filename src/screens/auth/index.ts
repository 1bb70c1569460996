export { AcceptTerms } from './AcceptTerms';
export { NewPlatformAgreement, NewPlatformAgreementModal } from './agreement';
export { ForgotPassword } from './ForgotPassword';
export { LogIn } from './LogIn';
export { PreLogIn } from './PreLogIn';
export { QuizModal } from './quiz';
export { SignUp } from './SignUp';
export { SuspendedArtist } from './SuspendedArtist';
export { Welcome } from './Welcome';
