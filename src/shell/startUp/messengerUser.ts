import { roleName } from '@/core/analytics';
import type { SellerDetails } from '@/core/records';
import { attempt, sessionNumber } from '@/core/session';
import { messenger } from '@/device/messenger';
import { storage } from '@/device/storage';

const LOGGED_IN = 'isIntercomLoggedIn';

function describe(seller: SellerDetails) {
  return {
    name: `${seller.first_name ?? ''} ${seller.last_name ?? ''}`.trim(),
    customAttributes: {
      is_seller: true,
      account_live: seller.is_visible === 1,
      seller_role: String(roleName(seller.seller_role)),
      membership_role: String(seller.subscription_role),
      membership_options: String(seller.subscription_options),
      membership_status: String(seller.subscribed),
      top_artist: seller.super_artist === 1,
    },
  };
}

let last: Promise<unknown> = Promise.resolve();
let sent = '';

/** Tells the support messenger who the seller is: one after the other, and only what has changed. */
export function tellMessenger(seller: SellerDetails) {
  const session = sessionNumber();
  // The messenger is asked again with the seller's next change when it fails or doesn't answer.
  last = last.then(() => attempt('messenger', () => tell(seller, session)));
}

let loggingIn: { session: number; accepted: Promise<void> } | undefined;

/** A log-in that takes long is waited for again, not repeated. */
function logIn({ email, seller_id }: SellerDetails, session: number) {
  if (loggingIn?.session !== session) {
    const accepted = messenger.logIn({ email: email ?? '', userId: String(seller_id) }).finally(() => {
      if (loggingIn?.accepted === accepted) loggingIn = undefined;
    });
    loggingIn = { session, accepted };
  }
  return loggingIn.accepted;
}

async function tell(seller: SellerDetails, session: number) {
  if (session !== sessionNumber()) return;
  if ((await storage.get(LOGGED_IN)) !== 'true') {
    await logIn(seller, session);
    if (session !== sessionNumber()) return;
    await storage.set(LOGGED_IN, 'true');
    sent = '';
  }
  const user = describe(seller);
  const text = JSON.stringify([session, user]);
  if (text === sent) return;
  await messenger.update(user);
  sent = text;
}
