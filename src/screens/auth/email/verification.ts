import { MixPanelTrack } from '@/core/analytics';
import { ApiCall, rowsOf } from '@/core/api';
import { changeSeller } from '@/core/refresh';
import { attempt } from '@/core/session';
import { getSeller } from '@/core/store';
import { messenger } from '@/device/messenger';
import { cleanEmail } from '@/domain/emailAddress';

/** The address that a seller proves: one that takes the place of theirs, or their own when there is none. */
export type NewAddress = string | undefined;

type Action = 'Button Click' | 'OTP Verify Click' | 'Success';

export const trackOwn = (action: Action) => MixPanelTrack.verifyEmail(getSeller()?.seller_id, action);

export function trackChange(action: Action, newAddress?: string) {
  const seller = getSeller();
  const tier = [seller?.subscription_role || '', seller?.subscribed || ''] as const;
  MixPanelTrack.updateEmail(seller?.seller_id, seller?.email, newAddress, ...tier, action);
}

/** Has a code sent to the address. */
export const mailCode = (address: string) => ApiCall.verifyEmail({ type: '1', email: cleanEmail(address) });

/** The right code proves the address, whatever has become of the answer. */
export function codeCheck(newAddress: NewAddress, typed: string) {
  // Mails show it in groups.
  const otp = typed.replace(/\s/g, '');
  const email = newAddress === undefined ? (getSeller()?.email ?? '') : cleanEmail(newAddress);
  return {
    content: email,
    write: () => ApiCall.verifyEmail({ type: newAddress === undefined ? '2' : '3', email, otp }),
    async hasArrived() {
      const seller = rowsOf(await ApiCall.getSellerDetails())?.[0];
      if (!seller) return undefined;
      return newAddress === undefined ? seller.email_verified === 1 : seller.email === email;
    },
  };
}

/** Nobody is asked for it again, even if the seller's new record can't be fetched now. */
export const keepAddress = (newAddress: NewAddress) =>
  changeSeller(newAddress === undefined ? { email_verified: 1 } : { email: cleanEmail(newAddress) });

/** The support team answers to the new address from now on. */
export const tellMessenger = (email: string) => attempt('messenger', () => messenger.update({ email }));
