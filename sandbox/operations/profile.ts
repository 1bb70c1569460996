/*
 * Serves the catalogue lists and keeps a seller's settings: profile, prices, bank accounts and the
 * Instagram link. Profile fields pass through stored, and a location through placeOf, before they
 * are merged into seller.record. The single and the bulk price handlers share addPricing and
 * changePricing, which differ in whether a row of this seller already exists.
 */
import { statesOf, subCategories, tags } from '../data/catalogue';
import { categories } from '../data/categories';

import { no, ok, type Call, type Handlers } from './call';
import { placeOf } from './place';
import { keep } from './uploads';

const PICTURES = ['profile_image', 'cover_image', 'id_proof_link'];

/** New pictures come as their bytes and are kept as addresses, lists and objects as their JSON text. */
function stored({ data, origin }: Call, fields: Record<string, unknown>) {
  const one = (name: string, value: unknown) => {
    if (value && typeof value === 'object') return JSON.stringify(value);
    // Only the named picture fields are decoded, and a value that already starts with http: or
    // https: is left alone. Without that test, saving an unchanged profile would turn its address
    // into a broken file.
    const isNew = PICTURES.includes(name) && typeof value === 'string' && value && !/^https?:/.test(value);
    return isNew ? keep(data, origin, `${name}.jpg`, Buffer.from(value, 'base64')) : value;
  };
  return Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, one(name, value)]));
}

/**
 * Rows marked as deleted stay in data but can no longer be listed or changed.
 */
const ownPricing = ({ data, seller }: Call) =>
  data.pricing.filter(({ seller_id, is_deleted }) => seller_id === seller.record.seller_id && !is_deleted);

function addPricing({ data, seller }: Call, row: object) {
  // The order matters: category_id and title are defaults that the row may replace, while id and
  // seller_id come last and replace whatever the row brings.
  data.pricing.push({
    category_id: 0,
    title: null,
    ...row,
    id: data.nextId(),
    seller_id: seller.record.seller_id,
  });
}

function changePricing(call: Call, id: unknown, changes: object) {
  const row = ownPricing(call).find((each) => each.id === Number(id));
  // The changes may carry an id of their own, perhaps as a text, so the stored one is put back
  // last. The result tells the caller whether a row was found.
  if (row) Object.assign(row, changes, { id: row.id });
  return Boolean(row);
}

export const profileOperations: Handlers = {
  getAllServiceCategories: () => ok(categories),
  getAllSubCategories: () => ok(subCategories),
  getAllTags: () => ok(tags),
  getTagsBySubcategory: ({ body }) => {
    // Without a sub_category_id the tags of the whole category match.
    const found = tags.filter(
      ({ category_id, sub_category_id }) =>
        category_id === Number(body.category_id) &&
        (!body.sub_category_id || sub_category_id === Number(body.sub_category_id)),
    );
    return ok(found.length ? found : '');
  },
  getAllStatesByCountry: ({ params }) => ok(statesOf(Number(params[0]))),
  updateSellerData: (call) => {
    // The type and the location are split off so that they do not end up as fields of the record.
    const { type, location, ...fields } = call.body;
    if (!['seller_info', 'seller_details', 'seller_questions'].includes(type))
      return no('Unknown kind of change');
    const { record } = call.seller;
    Object.assign(record, stored(call, fields));
    // The place is merged last, so its fields win over fields of the same name in the request.
    if (location) Object.assign(record, placeOf(location));
    // Here the team approves whoever says and shows who they are.
    const isTold = record.description && record.cover_image && record.id_proof_link;
    // The test reads the merged record, so description, cover and proof may arrive in separate
    // calls.
    if (record.quiz === '' && isTold) record.quiz = 'start';
    return ok();
  },
  getAllPricing: (call) => {
    const rows = ownPricing(call).filter(
      ({ category_id }) => Number(category_id) === Number(call.body.category_id),
    );
    return ok(rows.length ? rows : '');
  },
  addSellerPricing: (call) => {
    addPricing(call, call.body);
    return ok();
  },
  updateSellerPricing: (call) =>
    changePricing(call, call.params[0], call.body) ? ok() : no('This price no longer exists'),
  insertMultipleSellerPricing: (call) => {
    // Rows with a known id are changed and the others added, so one request can mix both. A row
    // without an id matches nothing and is added.
    for (const row of call.body.data) if (!changePricing(call, row.id, row)) addPricing(call, row);
    return ok();
  },
  getAccounts: ({ data, seller }) =>
    ok(data.banks.filter(({ seller_id }) => seller_id === seller.record.seller_id)),
  newAccountAddition: ({ data, seller, body }) => {
    // The request names these two fields differently from the stored row, so they are renamed
    // here.
    const { account_no: account_number, code_bsb: bank_code, ...rest } = body;
    data.banks.push({
      ...rest,
      account_number,
      bank_code,
      id: data.nextId(),
      seller_id: seller.record.seller_id,
    });
    return ok();
  },
  updateAccounts: ({ data, seller, body }) => {
    const account = data.banks.find(({ id }) => id === Number(body.id));
    // A missing account and one of another seller get the same answer.
    if (account?.seller_id !== seller.record.seller_id) return no('There is no such bank account');
    Object.assign(account, body, { id: account.id });
    return ok();
  },
  initInstagram: ({ seller, body }) => {
    if (!body.code) return no('Instagram did not confirm your account');
    // The made-up user id follows from the seller's: seller 12 gets 9012.
    Object.assign(seller.record, {
      insta_user_id: 9000 + seller.record.seller_id,
      user_profile_name: 'sandbox.artist',
    });
    return ok();
  },
  disconnectInstagram: ({ seller }) => {
    Object.assign(seller.record, { insta_user_id: null, user_profile_name: null });
    return ok({ message: 'Instagram Disconnected Successfully' });
  },
};
