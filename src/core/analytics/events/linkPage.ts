import { event, type Tier, type Value } from '../event';
import { arg, raw, tier } from '../properties';

export const linkPageEvents = {
  stallwickPageVisit: event<[...tier: Tier]>('Stallwick', { pathname: '/stallwick', ...tier(1, 2) }),
  claimSlug: event<[sellerId: Value, name: Value, email: Value, action: string, slug: Value, ...tier: Tier]>(
    'Stallwick- Claim Slug',
    {
      artist: arg(1),
      artistName: arg(2),
      email: arg(3),
      action: arg(4),
      slug: arg(5),
      ...tier(6, 7),
      pathname: '/stallwick',
    },
  ),
  updateSlug: event<
    [
      sellerId: Value,
      name: Value,
      email: Value,
      action: string,
      newSlug: Value,
      oldSlug: Value,
      ...tier: Tier,
    ]
  >('Stallwick- Update Slug', {
    artist: arg(1),
    artistName: arg(2),
    email: arg(3),
    action: arg(4),
    slug: arg(5),
    old_slug: arg(6),
    ...tier(7, 8),
    pathname: '/stallwick',
  }),
  linkTrack: event<
    [
      sellerId: Value,
      name: Value,
      email: Value,
      action: string,
      slug: Value,
      link: Value,
      title: Value,
      sequenceId: Value,
      visibility: Value,
      ...tier: Tier,
    ]
  >('Stallwick- Link', {
    artist: arg(1),
    artistName: arg(2),
    email: arg(3),
    action: arg(4),
    slug: arg(5),
    link: arg(6),
    title: arg(7),
    sequence_id: arg(8),
    is_visible: arg(9),
    ...tier(10, 11),
    pathname: '/stallwick',
  }),
  headingTrack: event<
    [
      sellerId: Value,
      name: Value,
      email: Value,
      action: string,
      slug: Value,
      heading: Value,
      sequenceId: Value,
      visibility: Value,
      ...tier: Tier,
    ]
  >('Stallwick- Heading', {
    artist: arg(1),
    artistName: arg(2),
    email: arg(3),
    action: arg(4),
    slug: arg(5),
    heading: arg(6),
    sequence_id: arg(7),
    is_visible: arg(8),
    ...tier(9, 10),
    pathname: '/stallwick',
  }),
  updateTrack: event<
    [sellerId: Value, name: Value, email: Value, action: string, slug: Value, ...tier: Tier]
  >('Stallwick- Update', {
    artist: arg(1),
    artistName: arg(2),
    email: arg(3),
    action: arg(4),
    slug: arg(5),
    ...tier(6, 7),
    pathname: '/stallwick',
  }),
  customStyleTrack: event<
    [
      sellerId: Value,
      name: Value,
      email: Value,
      action: string,
      slug: Value,
      customStyle: Value,
      styleType: Value,
      ...tier: Tier,
    ]
  >('Stallwick Custom Style', {
    artist: arg(1),
    artistName: arg(2),
    email: arg(3),
    action: arg(4),
    slug: arg(5),
    custom_style: arg(6),
    style_type: raw(7),
    ...tier(8, 9),
    pathname: '/stallwick',
  }),
  stallwickAction: event<
    [sellerId: Value, name: Value, email: Value, action: string, slug: Value, ...tier: Tier]
  >('Stallwick Action', {
    artist: arg(1),
    artistName: arg(2),
    email: arg(3),
    action: arg(4),
    slug: arg(5),
    ...tier(6, 7),
    pathname: '/stallwick',
  }),
};
