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

async function tell(seller: SellerDetails, session: number) {
  if (session !== sessionNumber()) return;
  if ((await storage.get(LOGGED_IN)) !== 'true') {
    await messenger.logIn({ email: seller.email ?? '', userId: String(seller.seller_id) });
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
