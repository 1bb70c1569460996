import { accepted, isAnswered } from '@/core/api';
import { writeOnce, type Once } from '@/core/hooks';
import type { SubImage } from '@/core/records';

import { portfolioChanged } from '../changes';
import { fetchArtworks } from '../fetchArtworks';
import { uploadPicture, type StoredPicture } from '../uploadPicture';

import { addedAmong, newArtworkIn, type Added } from './added';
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
  /** Records that were made though nobody said so, by the keys of their places. */
  found: Map<number, SubImage>;
  /** The records that are known to belong to a place. */
  taken: Set<number>;
  /** How the artwork was described when the server last took it. */
  saved?: string;
}

interface Saving {
  /** Names the editor, as for `useSend`. */
  what: string;
  once: Once;
  written: Written;
  pictures: Pictures;
  /** Called for whatever the server has got. */
  onChange: (change: (pictures: Pictures) => Pictures) => void;
  onProgress: (key: number, percent: number) => void;
  /** Called once the artwork itself is there, whatever becomes of its further pictures. */
  onStored: () => void;
  memory: Memory;
}

/**
 * Sends an artwork: first its main picture, to whose record the others belong, and then one after the other
 * those that the server hasn't got. So, when a line breaks, only one of them is in doubt. True when all of it is
 * there; if not, the seller has been told.
 */
export async function saveArtwork({ what, once, written, memory, onChange, onProgress, ...its }: Saving) {
  const { category } = written.answers;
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

  /** Looks for a further picture that is there though its answer was lost. */
  async function hasArrived(key: number) {
    const artworks = await fetchArtworks(category);
    if (!artworks) return undefined;
    const artwork = artworks.find(({ id }) => id === pictures.main.image_id);
    const subs = [...pictures.subs, ...pictures.leaving];
    const record =
      artwork &&
      subImagesOf(artwork).find(
        // Later tries have found places for some of them, too.
        ({ image_id }) => !memory.taken.has(image_id) && subs.every((sub) => sub.image_id !== image_id),
      );
    if (record) memory.found.set(key, record);
    return record !== undefined;
  }

  /** A new artwork, with its main picture. */
  async function add(write: () => ReturnType<typeof post>) {
    const before = await fetchArtworks(category);
    if (!before) return void accepted(undefined, FAILURE);
    return writeOnce<StoredPicture, Added>(newArtworkIn(category), {
      content: what,
      trace: { known: before.map(({ id }) => id), answers: written.answers },
      write,
      async hasArrived(added) {
        const artworks = await fetchArtworks(category);
        const found = artworks && addedAmong(artworks, added);
        if (found) memory.found.set(mainKey, { image_id: found.id, image_link: found.image_link });
        return artworks && found !== undefined;
      },
      failure: FAILURE,
    });
  }

  async function send(key: number) {
    if (slotOf(pictures, key)?.image_id === undefined) {
      let isSent = false;
      const write = () => {
        isSent = true;
        return post(key);
      };
      const sent = await (key === mainKey
        ? add(write)
        : once({ part: key, content: key, write, hasArrived: () => hasArrived(key), failure: FAILURE }));
      if (!sent) {
        if (!isAnswering) change((now) => inDoubt(now, key));
        return false;
      }
      const { image_id, image_link } = sent.reply?.data.result || memory.found.get(key) || {};
      if (image_id == null) return accepted(undefined, FAILURE);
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

  const content = JSON.stringify(written);
  if (isToBeSent(pictures.main) || memory.saved !== content) {
    if (!(await send(mainKey))) return false;
    memory.saved = content;
    its.onStored();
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
