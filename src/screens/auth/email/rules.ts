import { isEmailAddress } from '@/domain/emailAddress';

/** Why an address can't take the place of the seller's own; nothing when it can. */
export function wrongAddress(typed: string, repeated: string, own: string) {
  const address = typed.trim();
  if (!isEmailAddress(address) || !isEmailAddress(repeated)) return 'Please Enter a valid email address';
  if (address !== repeated.trim()) return 'Emails do not match';
  return address === own.trim() ? 'New Email cannot be same as the old one' : undefined;
}
