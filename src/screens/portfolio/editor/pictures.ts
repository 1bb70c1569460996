import { readJson, subImage, type PortfolioImage, type ServerText } from '@/core/records';
import type { PickedFile } from '@/device/pickedFile';
import { artworkPicture } from '@/domain/artworks';
import { CategoryId } from '@/domain/categories';

export interface Picture {
  /** An address of the server, or a file of the device. */
  uri: string;
  /** Only a picture that was chosen here has one. */
  file?: PickedFile;
  /** From where it is drawn, if not from there. */
  shown?: string;
}

/** A place for a picture. */
export interface Slot {
  /** Its own, as long as the editor is open. */
  key: number;
  /** Its record on the server, once there is one. */
  image_id?: number;
  /** It was sent without an answer: there may be a record that nobody knows of, or its record holds that picture. */
  isInDoubt?: boolean;
  /** What that record holds. The picture that stands here is written to it when the artwork is saved. */
  stored?: string;
  picture?: Picture;
}

export interface Pictures {
  main: Slot;
  subs: Slot[];
  /**
   * Taken away since. They go when the artwork is saved: their records may still hold what stands elsewhere now,
   * or have to be found first.
   */
  leaving: Slot[];
}

export const MOST_SUBS = 6;

let lastKey = 0;
const slot = (its: Omit<Slot, 'key'> = {}): Slot => ({ key: ++lastKey, ...its });

const fromServer = (image_id: number, link: ServerText | undefined) =>
  slot(link ? { image_id, stored: link, picture: { uri: link, shown: artworkPicture(link) } } : { image_id });

export const fromDevice = (file: PickedFile): Picture => ({ uri: file.uri, file });

export const subImagesOf = ({ sub_images, sub_images_count }: PortfolioImage) =>
  (sub_images_count && readJson([subImage], sub_images)) || [];

/** Those of an artwork; or, for a new one, the picture that it begins with. */
export function picturesOf(artwork: PortfolioImage | undefined, given = ''): Pictures {
  if (!artwork) return { main: slot(given ? { picture: { uri: given } } : {}), subs: [], leaving: [] };
  return {
    main: fromServer(artwork.id, artwork.image_link),
    subs: subImagesOf(artwork).map(({ image_id, image_link }) => fromServer(image_id, image_link)),
    leaving: [],
  };
}

/** Photographs stand for themselves. */
export const hasSubImages = (category: number) => category !== CategoryId.photography;

const isChanged = ({ picture, stored }: Slot) =>
  picture !== undefined && (picture.file !== undefined || picture.uri !== stored);

/** Put back after a save without an answer, a picture has to go out, too. */
export const isToBeSent = (its: Slot) =>
  isChanged(its) || (its.isInDoubt === true && its.picture !== undefined);

/** For which place a picture is chosen: the main one, the one of a key, or the next free one. */
export type Target = 'main' | number | undefined;

/** How many can be chosen at once. */
export function roomFor({ main, subs }: Pictures, target: Target, category: number) {
  if (!hasSubImages(category)) return 1;
  const free = 1 + MOST_SUBS - (main.picture ? 1 : 0) - subs.length;
  if (target === 'main') return main.picture ? 1 : free;
  return Math.max(1, free - 1);
}

/** Whether something was chosen here that isn't stored. What a new artwork begins with is nobody's choice yet. */
export const isUnsaved = ({ main, subs }: Pictures) =>
  [main, ...subs].some((its) => isChanged(its) && Boolean(its.picture?.file ?? its.stored));

/** Without what isn't stored. A record that nobody knows of still has to be found and taken away. */
export function asStored({ main, subs, leaving }: Pictures, given: string): Pictures {
  const others = [...subs, ...leaving];
  return {
    main:
      main.image_id === undefined
        ? picturesOf(undefined, given).main
        : { ...fromServer(main.image_id, main.stored), isInDoubt: main.isInDoubt },
    subs: others.flatMap(({ image_id, stored, isInDoubt }) =>
      image_id === undefined ? [] : { ...fromServer(image_id, stored), isInDoubt },
    ),
    leaving: others.filter(({ image_id, isInDoubt }) => image_id === undefined && isInDoubt),
  };
}

/** As the artwork has them by now, but for what was changed here. */
export function renewed({ main, subs, leaving }: Pictures, artwork: PortfolioImage): Pictures {
  const now = picturesOf(artwork);
  const known = [...subs, ...leaving];
  const find = ({ image_id }: Slot, slots: Slot[]) => slots.find((its) => its.image_id === image_id);

  function follow(its: Slot) {
    if (its.image_id === undefined) return its;
    const newer = find(its, now.subs);
    if (!isToBeSent(its)) return newer ?? [];
    return newer ? its : { key: its.key, picture: its.picture };
  }

  return {
    main: isToBeSent(main) ? main : { ...now.main, key: main.key },
    subs: [
      ...subs.flatMap(follow),
      // One that arrived without an answer will be found by whoever sends it again.
      ...(known.some(({ image_id, isInDoubt }) => image_id === undefined && isInDoubt)
        ? []
        : now.subs.filter((its) => !find(its, known))),
    ],
    leaving: leaving.filter((its) => its.image_id === undefined || find(its, now.subs)),
  };
}

const changed = (pictures: Pictures, key: number, changes: Partial<Slot>): Pictures => {
  const change = (its: Slot) => (its.key === key ? { ...its, ...changes } : its);
  return { ...pictures, main: change(pictures.main), subs: pictures.subs.map(change) };
};

/** The first one goes to the place for which they were chosen, the others to the next free ones. */
export function withChosen(pictures: Pictures, target: Target, [first, ...rest]: PickedFile[]): Pictures {
  if (!first) return pictures;
  const key = target === 'main' ? pictures.main.key : target;
  const others = key === undefined ? [first, ...rest] : rest;
  const { main, subs } =
    key === undefined ? pictures : changed(pictures, key, { picture: fromDevice(first) });
  const added = others.map((file) => slot({ picture: fromDevice(file) }));
  return { ...pictures, main, subs: [...subs, ...added].slice(0, MOST_SUBS) };
}

export const without = (pictures: Pictures, key: number): Pictures => ({
  ...pictures,
  subs: pictures.subs.filter((its) => its.key !== key),
});

/** Whether the picture that its record holds has been moved to another place. */
export const isMoved = ({ main, subs }: Pictures, { key, stored }: Slot) =>
  stored !== undefined && [main, ...subs].some((its) => its.key !== key && its.picture?.uri === stored);

export const withLeaving = (pictures: Pictures, slot: Slot): Pictures => ({
  ...without(pictures, slot.key),
  leaving: [...pictures.leaving, slot],
});

export const withoutLeaving = (pictures: Pictures, { key }: Slot): Pictures => ({
  ...pictures,
  leaving: pictures.leaving.filter((its) => its.key !== key),
});

/** The main picture and another one change places; their records stay where they are. */
export function swapped(pictures: Pictures, key: number): Pictures {
  const other = slotOf(pictures, key);
  if (!other) return pictures;
  const { main } = pictures;
  const next = changed(pictures, main.key, { picture: other.picture });
  if (main.picture) return changed(next, key, { picture: main.picture });
  // Nothing comes back for it. What has a record of its own can stay as well.
  return other.image_id === undefined ? without(next, key) : next;
}

export const slotOf = ({ main, subs }: Pictures, key: number) =>
  [main, ...subs].find((its) => its.key === key);

export const withPicture = (pictures: Pictures, key: number, picture: Picture) =>
  changed(pictures, key, { picture });

/** For a picture that was sent without an answer; of the others only the texts were. */
export function inDoubt(pictures: Pictures, key: number) {
  const its = slotOf(pictures, key);
  return its && isToBeSent(its) ? changed(pictures, key, { isInDoubt: true }) : pictures;
}

export const withRecord = (pictures: Pictures, key: number, image_id: number) =>
  changed(pictures, key, { image_id, isInDoubt: false });

/** Once the record of a place holds what stands there; the server may have given it an address. */
export function withStored(pictures: Pictures, key: number, link: ServerText | undefined) {
  const picture = slotOf(pictures, key)?.picture;
  const uri = link || picture?.uri;
  // It is still drawn from where it is at once.
  const shown = picture?.shown ?? picture?.uri;
  return changed(pictures, key, { isInDoubt: false, stored: uri, picture: uri ? { uri, shown } : undefined });
}
