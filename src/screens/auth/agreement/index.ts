export { NewPlatformAgreement } from './NewPlatformAgreement';
export { NewPlatformAgreementModal } from './NewPlatformAgreementModal';
