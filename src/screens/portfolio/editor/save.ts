import { accepted, isAnswered } from '@/core/api';
import { textOf } from '@/core/helpers';
import type { Once } from '@/core/hooks';
import type { PortfolioImage, ServerText, SubImage } from '@/core/records';

import { portfolioChanged } from '../changes';
import { fetchArtworks } from '../fetchArtworks';
import { uploadPicture } from '../uploadPicture';

import { deleteSubImage } from './deleteSubImage';
import {
  hasSubImages,
  inDoubt,
  isToBeSent,
  slotOf,
  subImagesOf,
  withoutLeaving,
  withRecord,
  withStored,
  type Pictures,
} from './pictures';
import { mainRequest, subRequest, type Written } from './requests';
import { trackUpload } from './trackUpload';

const FAILURE = 'Some Error has occured, Please try again.';

/** What an editor knows from one try to the next. */
export interface Memory {
  /** The artworks that were there before, once all of them are known. */
  known: PortfolioImage[] | undefined;
  /** Records that were made though nobody said so, by the keys of their places. */
  found: Map<number, SubImage>;
  /** The records that are known to belong to a place. */
  taken: Set<number>;
  /** How the artwork was described when the server last took it. */
  saved?: string;
}

/** Servers keep blanks and line breaks in their own ways. */
const plain = (text: ServerText | undefined) => textOf(text).replace(/\s+/g, ' ').trim();
const isSameText = (one: ServerText | undefined, other: string) => plain(one) === plain(other);

interface Saving {
  once: Once;
  written: Written;
  pictures: Pictures;
  /** Called for whatever the server has got. */
  onChange: (change: (pictures: Pictures) => Pictures) => void;
  onProgress: (key: number, percent: number) => void;
  memory: Memory;
}

/**
 * Sends an artwork: first its main picture, to whose record the others belong, and then one after the other
 * those that the server hasn't got. So, when a line breaks, only one of them is in doubt. True when all of it is
 * there; if not, the seller has been told.
 */
export async function saveArtwork({ once, written, memory, onChange, onProgress, ...its }: Saving) {
  const { category, title, description } = written.answers;
  let { pictures } = its;
  let isAnswering = true;
  const mainKey = pictures.main.key;

  function change(how: (pictures: Pictures) => Pictures) {
    pictures = how(pictures);
    onChange(how);
  }

  async function post(key: number, slot = slotOf(pictures, key)!) {
    const file = slot.picture?.file;
    const reply = await uploadPicture({
      ...(key === mainKey ? mainRequest(written, pictures) : subRequest(written, pictures, slot)),
      report: (status, error) => trackUpload(file, key === mainKey ? 'parent' : 'child', status, error),
      onProgress: (percent) => file && onProgress(key, percent),
    });
    isAnswering = isAnswered(reply);
    // Without an answer it may be there all the same.
    if (!isAnswered(reply) || reply.data.success) portfolioChanged();
    return reply;
  }

  /** Looks for a record that is there though its answer was lost. */
  async function hasArrived(key: number) {
    const artworks = await fetchArtworks(category);
    if (!artworks) return undefined;
    const isNew = (id: number) => !memory.known!.some((artwork) => artwork.id === id);
    const artwork = artworks.find(({ id, image_title, image_description }) =>
      key === mainKey
        ? isNew(id) && isSameText(image_title, title) && isSameText(image_description, description)
        : id === pictures.main.image_id,
    );
    if (!artwork) return false;
    const subs = [...pictures.subs, ...pictures.leaving];
    const record =
      key === mainKey
        ? { image_id: artwork.id, image_link: artwork.image_link }
        : subImagesOf(artwork).find(
            // Later tries have found places for some of them, too.
            ({ image_id }) => !memory.taken.has(image_id) && subs.every((sub) => sub.image_id !== image_id),
          );
    if (record) memory.found.set(key, record);
    return record !== undefined;
  }

  async function send(key: number) {
    if (slotOf(pictures, key)?.image_id === undefined) {
      let isSent = false;
      const sent = await once({
        part: key,
        content: key,
        write() {
          isSent = true;
          return post(key);
        },
        hasArrived: () => hasArrived(key),
        failure: FAILURE,
      });
      if (!sent) {
        if (!isAnswering) change((now) => inDoubt(now, key));
        return false;
      }
      const { image_id, image_link } = sent.reply?.data.result || memory.found.get(key) || {};
      if (image_id === undefined) return accepted(undefined, FAILURE);
      memory.taken.add(image_id);
      change((now) => withRecord(now, key, image_id));
      if (isSent) {
        change((now) => withStored(now, key, image_link));
        return true;
      }
      // It stems from an earlier try, since when anything may have changed.
    }
    const reply = await post(key);
    if (!accepted(reply, FAILURE)) return false;
    const { image_link } = reply.data.result || {};
    change((now) => withStored(now, key, image_link));
    return true;
  }

  if (pictures.main.image_id === undefined) {
    // An older artwork of the same name would be taken for this one if its answer got lost.
    memory.known ??= await fetchArtworks(category);
    if (!memory.known) return accepted(undefined, FAILURE);
  }

  const content = JSON.stringify(written);
  if (isToBeSent(pictures.main) || memory.saved !== content) {
    if (!(await send(mainKey))) return false;
    memory.saved = content;
  }
  // First, as what is sent from now on could be taken for them.
  for (const slot of pictures.leaving.filter(({ image_id }) => image_id === undefined)) {
    const isThere = await hasArrived(slot.key);
    if (isThere === undefined) return accepted(undefined, FAILURE);
    const record = isThere ? memory.found.get(slot.key) : undefined;
    if (record && !accepted(await deleteSubImage(record.image_id, pictures.main.image_id))) return false;
    change((now) => withoutLeaving(now, slot));
  }
  let isWhole = true;
  const others = hasSubImages(category) ? pictures.subs.filter(isToBeSent) : [];
  for (const { key } of others) {
    if (await send(key)) continue;
    isWhole = false;
    if (!isAnswering) return false;
  }
  if (!isWhole) return false;
  for (const slot of pictures.leaving) {
    // What its record held stands elsewhere now, and mustn't go with it.
    if (!accepted(await post(slot.key, slot), FAILURE)) return false;
    if (!accepted(await deleteSubImage(slot.image_id!, pictures.main.image_id))) return false;
    change((now) => withoutLeaving(now, slot));
  }
  return true;
}
