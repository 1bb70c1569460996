/*
 * Sends what the seller does on the link page to analytics. Each entry puts its arguments together
 * by position: mostly who the seller is, then the action and its details, and the subscription
 * last. Seller and subscription are read from the store at each call, so nothing is kept here that
 * could grow old.
 */
import { MixPanelTrack, sellerName } from '@/core/analytics';
import type { LinkvaleLink } from '@/core/records';
import { getSeller } from '@/core/store';

type Row = Pick<LinkvaleLink, 'type' | 'title' | 'link' | 'sequence_id'>;

/**
 * `as const` makes this a tuple. A plain array has no known length, and TypeScript wouldn't let it
 * be spread into fixed parameters.
 */
function who() {
  const seller = getSeller();
  return [seller?.seller_id, sellerName(), seller?.email] as const;
}

/**
 * `||` also turns false into an empty text, not just a missing value.
 */
function tier() {
  const seller = getSeller();
  return [seller?.subscription_role || '', seller?.subscribed || ''] as const;
}

/** What the reports learn of the link page. `slug` is the seller's handle at that moment. */
export const track = {
  visit: () => MixPanelTrack.stallwickPageVisit(...tier()),
  claim: (slug: string) => MixPanelTrack.claimSlug(...who(), 'Claim Slug', slug, ...tier()),
  rename: (slug: string, before: string) =>
    MixPanelTrack.updateSlug(...who(), 'Update Slug', slug, before, ...tier()),
  /** What the seller does with the page's address. */
  share: (action: string, slug: string) => MixPanelTrack.stallwickAction(...who(), action, slug, ...tier()),
  update: (action: string, slug: string) => MixPanelTrack.updateTrack(...who(), action, slug, ...tier()),
  // Headings have no link, so they go out as an event of their own without one.
  row(action: string, slug: string, { type, title, link, sequence_id }: Row, isVisible: boolean) {
    if (type === 'heading') {
      MixPanelTrack.headingTrack(...who(), action, slug, title, sequence_id, isVisible, ...tier());
    } else MixPanelTrack.linkTrack(...who(), action, slug, link, title, sequence_id, isVisible, ...tier());
  },
  // Shares the event of links: the address takes the link's place, and the three empty texts fill
  // title, place and visibility.
  profile: (slug: string, address: string) =>
    MixPanelTrack.linkTrack(...who(), 'Update Social Media Links', slug, address, '', '', '', ...tier()),
  style: (slug: string, style: string, changed: string) =>
    MixPanelTrack.customStyleTrack(...who(), 'Custom style', slug, style, changed, ...tier()),
};
