import type { SellerDetails } from '@/core/records';
import { serialQueue } from '@/core/session';
import { getState } from '@/core/store';
import { messenger } from '@/device/messenger';
import { storage } from '@/device/storage';

interface Standing {
  tier: string;
  superArtist: string;
}

/** Which congratulation a change of membership brings. */
export function carouselFor(
  before: Standing,
  seller: Pick<SellerDetails, 'subscription_role' | 'super_artist'>,
) {
  if (seller.subscription_role !== 1) return undefined;
  const becameTop = before.superArtist !== '1' && seller.super_artist === 1;
  if (before.tier === '4' || before.tier === '3') return becameTop ? 'topArtist' : 'membership';
  return before.tier === '1' && becameTop ? 'topArtist' : undefined;
}

const carousels = {
  staging: { membership: '38838775', topArtist: '38838775' },
  production: { membership: '38937858', topArtist: '38937975' },
};

/** The record may be fetched twice at once, as after a tapped push message. */
const inTurn = serialQueue();

export const congratulate = (seller: SellerDetails) => inTurn(() => presentDue(seller));

async function presentDue(seller: SellerDetails) {
  const [superArtist, tier] = [await storage.get('superArtist'), await storage.get('subscriptionRole')];
  const due = superArtist !== null && tier !== null ? carouselFor({ tier, superArtist }, seller) : undefined;
  const ids = carousels[getState().testMode ? 'staging' : 'production'];
  if (due) messenger.presentCarousel(ids[due]).catch(() => undefined);
  await storage.set('superArtist', String(seller.super_artist));
  await storage.set('subscriptionRole', String(seller.subscription_role));
}
