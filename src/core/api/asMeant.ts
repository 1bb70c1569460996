const isRecord = (row: unknown): row is Record<string, unknown> => typeof row === 'object' && row !== null;

/** What people write: the server sends a project called "2024" as a number. */
const texts = [
  'first_name',
  'last_name',
  'mobile',
  'insta_link',
  'user_first',
  'user_last',
  'seller_first_name',
  'seller_last_name',
  'user_first_name',
  'user_last_name',
  'buyer_name',
  'first_name_nonuser',
  'last_name_nonuser',
  'project_name',
  'job_description',
  'description',
  'title',
  'message',
  'latest_message',
  'notification_content',
  'seller_notes',
  'chat_img',
];

/** In the place of an empty list the server may send a text, or nothing. */
const lists = [
  'offer_items',
  'offer_deposits',
  'quote_items',
  'quote_deposits',
  'invoice_items',
  'invoice_deposits',
  'invoice_details',
  'sellerInfo',
  'sellerPricing',
  'artInfo',
  'all_tags',
  'photography_images_count',
  'all_service_sub_categories',
  'sellerReviews',
  'buyerReviews',
];

const listed = (record: object) => Object.values(record).filter(Array.isArray).flat();

/** Some replies hold their rows in lists of one record. */
const rowsIn = (result: unknown) => (Array.isArray(result) ? result : [result, ...listed(result ?? {})]);

/** A reply whose records hold texts and lists where the app reads some. */
export function asMeant<Body>(body: Body): Body {
  for (const row of rowsIn((body as { result?: unknown } | undefined)?.result)) {
    if (!isRecord(row)) continue;
    for (const name of texts) if (typeof row[name] === 'number') row[name] = String(row[name]);
    for (const name of lists) if (name in row && !Array.isArray(row[name])) row[name] = undefined;
  }
  return body;
}
