/*
 * Keeps a seller's artworks with their extra pictures, tells who saved them, and serves a made-up
 * Instagram feed. Changes and removals look only among the seller's own artworks. Artworks and sub
 * images draw their ids from the same counter, so one id can be looked up in both. The order of
 * data.artworks is the order in which artworks are listed, so reordering means sorting that shared
 * array.
 */
import type { Artwork } from '../data/portfolio';

import { no, ok, type Call, type Handlers } from './call';
import { keep } from './uploads';

const PAGE = 70;
const POSTS = 26;

const own = ({ data, seller }: Pick<Call, 'data' | 'seller'>) =>
  data.artworks.filter(({ seller_id }) => seller_id === seller.record.seller_id);

const interested = ({ data }: Call, imageId: number) =>
  data.followers.filter(({ image_id }) => image_id === imageId);

/**
 * The sub images are a list in data but go out as JSON text, with their count beside it. The copy
 * leaves the stored artwork as it is.
 */
const listed = (call: Call, artwork: Artwork) => ({
  ...artwork,
  sub_images: JSON.stringify(artwork.sub_images),
  sub_images_count: artwork.sub_images.length,
  imageCount: interested(call, artwork.id).length,
});

/** Every fifth post is a video, which shows as its still picture. */
function media(data: Call['data'], post: number) {
  const picture = data.file(`art/post ${post}.png`);
  if (post % 5) return { media_url: picture, media_type: 'IMAGE' };
  return { media_url: data.file(`art/post ${post}.mp4`), media_type: 'VIDEO', thumbnail_url: picture };
}

/**
 * With no rows the answer is not an array at all, so a reader has to check before looping over it.
 */
const rows = <Row>(found: Row[]) => ok(found.length ? found : '');

/** The picture of an upload: a new file, or the address of one that is stored already. */
async function picture({ data, origin, body }: Call) {
  // Without a file this may give undefined: add then declines, while update keeps the old picture.
  if (!(body.file instanceof File)) return body.image_link as string | undefined;
  return keep(data, origin, body.file.name, Buffer.from(await body.file.arrayBuffer()));
}

/** Multipart fields are texts, and "null" among them is nothing. */
const text = (value: unknown) => (value === 'null' || value === undefined ? null : String(value));

/**
 * The text "null" and a missing field are treated alike. For the two similar category fields the
 * results differ: sub_category_id becomes 0, subcategory_id becomes null.
 */
const described = (body: Record<string, unknown>) => ({
  category_id: Number(body.category_id),
  sub_category_id: Number(text(body.sub_category_id) ?? 0),
  subcategory_id: Number(text(body.subcategory_id) ?? 0) || null,
  tag_id: text(body.tag_id) ?? '',
  image_title: text(body.image_title) ?? '',
  image_description: text(body.image_description) ?? '',
  price: text(body.price),
  availability: text(body.availability) ?? '',
  width: text(body.width),
  height: text(body.height),
  unit: text(body.unit),
  collection: text(body.collection) ?? '',
  medium: text(body.medium) ?? '',
  full_location: text(body.full_location) ?? '',
  city: text(body.city) ?? '',
  country: text(body.country) ?? '',
  lat: text(body.lat) ?? '',
  lng: text(body.lng) ?? '',
  time_taken: text(body.time_taken),
});

async function add(call: Call) {
  const { data, seller, body } = call;
  const image_link = await picture(call);
  if (!image_link) return no('Please choose a picture');
  const image_id = data.nextId();
  // The flag is compared as a text because it comes from a form. When it is set, body.image_id
  // names the artwork that receives the picture, and the new id belongs to the sub image.
  if (body.sub_images === 'true') {
    const artwork = own(call).find(({ id }) => id === Number(body.image_id));
    if (!artwork) return no('This artwork no longer exists');
    artwork.sub_images.push({ image_id, image_link });
  } else {
    data.artworks.push({
      id: image_id,
      seller_id: seller.record.seller_id,
      image_link,
      is_active: 1,
      sub_images: [],
      ...described(body),
    });
  }
  return ok({ image_id, image_link, file_name: body.file instanceof File ? body.file.name : '' });
}

async function update(call: Call) {
  const id = Number(call.body.image_id);
  const image_link = await picture(call);
  const artwork = own(call).find((each) => each.id === id);
  // The id may belong to a sub image instead, so those of all the seller's artworks are searched
  // too.
  const part = own(call)
    .flatMap(({ sub_images }) => sub_images)
    .find(({ image_id }) => image_id === id);
  // Every described field is overwritten, so one left out of the request falls back to its empty
  // value. Only the picture survives being left out. For a sub image nothing but the picture can
  // change.
  if (artwork) Object.assign(artwork, described(call.body), image_link ? { image_link } : {});
  else if (part) part.image_link = image_link ?? part.image_link;
  else return no('This artwork no longer exists');
  return ok({ image_id: id, image_link: (artwork ?? part)?.image_link });
}

function remove(call: Call, id: number) {
  const found = own(call);
  const artwork = found.find((each) => each.id === id);
  // Sub images live inside their artwork and go with it.
  if (artwork) call.data.artworks = call.data.artworks.filter((each) => each !== artwork);
  // This covers the case where the id is that of a sub image. An unknown id changes nothing and
  // still gets a normal answer.
  for (const each of found) each.sub_images = each.sub_images.filter(({ image_id }) => image_id !== id);
  return ok();
}

export const portfolioOperations: Handlers = {
  getPortfolioImages: (call) => {
    const [category, page] = call.params.map(Number);
    const found = own(call).filter(({ category_id }) => category_id === category);
    // Pages count from 0 here: page 1 holds the indexes 70 to 139 of the category.
    return rows(found.slice(page * PAGE, (page + 1) * PAGE).map((artwork) => listed(call, artwork)));
  },
  getSellerImagesCount: (call) => {
    const counts = new Map<number, number>();
    for (const { category_id } of own(call)) counts.set(category_id, (counts.get(category_id) ?? 0) + 1);
    return rows([...counts].map(([category_id, image_count]) => ({ category_id, image_count })));
  },
  addPortfolioImage: add,
  updatePortfolioImage: update,
  deletePortfolioImage: (call) => remove(call, Number(call.params[0])),
  deletePortfolioImageV2: (call) => remove(call, Number(call.body.id)),
  updatePortfolioOrder: (call) => {
    const order: number[] = call.body.image_list.map(({ id }: Artwork) => Number(id));
    // With the ids 8 and 3 in the list, artwork 8 gets place 0 and artwork 3 place 1. Artworks not
    // in the list get -1 and move ahead of them, keeping their order among themselves because the
    // sort is stable.
    const place = ({ id }: Artwork) => (order.includes(id) ? order.indexOf(id) : -1);
    call.data.artworks.sort((one, other) => place(one) - place(other));
    return ok();
  },
  getSaveArtAndFollowers: (call) => {
    const { data, seller, body } = call;
    // A follower row with a null image_id stands for the artist, one with an id for a single
    // artwork.
    if (body.type === 'artist') {
      return rows(
        data.followers.filter(
          ({ seller_id, image_id }) => seller_id === seller.record.seller_id && image_id === null,
        ),
      );
    }
    // Artworks that nobody saved are left out.
    return rows(
      own(call)
        .map(({ id, seller_id, image_title, image_link }) => ({
          image_id: id,
          seller_id,
          art_name: image_title,
          image_link,
          total_count: interested(call, id).length,
        }))
        .filter(({ total_count }) => total_count),
    );
  },
  getImageSaveList: (call) => rows(interested(call, Number(call.body.image_id))),
  fetchInstaImages: ({ data, body }) => {
    const start = Number(body.after || 0);
    // The cursor is the number of posts already sent. With after at 20 and a limit of 10, the end
    // is capped at 26, so posts 21 to 26 are sent and next is false.
    const end = Math.min(start + Number(body.limit), POSTS);
    const instaPhotos = Array.from({ length: end - start }, (_, index) => ({
      ...media(data, start + index + 1),
      caption: `Post ${start + index + 1}`,
    }));
    return ok({ instaPhotos, next: end < POSTS, paging: { after: String(end) } });
  },
};
