import { no, ok, type Call, type Handlers } from './call';
import { keep } from './uploads';

const rowsOf = ({ data, seller }: Call) =>
  data.links.filter(({ seller_id }) => seller_id === seller.record.seller_id);

export const toolOperations: Handlers = {
  getLinkvaleLink: (call) => {
    const rows = rowsOf(call);
    return rows.length ? ok(rows) : no('There is no link page yet');
  },
  updateLinkvaleSlug: (call) => {
    const { data, seller, body } = call;
    const { seller_id } = seller.record;
    const taken = data.links.some((row) => row.slug === body.slug && row.seller_id !== seller_id);
    if (taken) return no('This name is already taken');
    const rows = rowsOf(call);
    if (!rows.some(({ type }) => type === 'account')) {
      data.links.push({ id: data.nextId(), seller_id, type: 'account', sequence_id: 0, slug: body.slug });
    }
    for (const row of rows) row.slug = body.slug;
    return ok();
  },
  addLinkvaleLink: ({ data, seller, body }) => {
    data.links.push({ is_visible: 1, ...body, id: data.nextId(), seller_id: seller.record.seller_id });
    return ok();
  },
  updateLinkvaleLink: (call) => {
    const row = rowsOf(call).find(({ id }) => id === Number(call.params[0]));
    if (!row) return no('This link no longer exists');
    const { profile_image, ...changes } = call.body;
    Object.assign(row, changes, { id: row.id });
    if (profile_image) {
      row.profile_image = keep(call.data, call.origin, 'link page.jpg', Buffer.from(profile_image, 'base64'));
    }
    return ok();
  },
  deleteLinkvaleLink: (call) => {
    const row = rowsOf(call).find(({ id }) => id === Number(call.params[0]));
    if (!row) return no('This link no longer exists');
    call.data.links = call.data.links.filter((each) => each !== row);
    return ok();
  },
  updateLinkvaleLinkSequence: (call) => {
    for (const sent of call.body) {
      const row = rowsOf(call).find(({ id }) => id === Number(sent.id));
      if (row) Object.assign(row, sent);
    }
    return ok();
  },
  generateReferralLink: ({ seller }) => {
    seller.record.referral_code ||= `${(seller.record.first_name ?? 'artist').toUpperCase()}${seller.record.seller_id}`;
    return ok();
  },
  getArtistReferralList: ({ data, seller }) => {
    const referred = data.referrals.filter(({ referrer_id }) => referrer_id === seller.record.seller_id);
    return ok(referred.length ? referred : '');
  },
};
