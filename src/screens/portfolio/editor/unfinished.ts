import { ownPlace } from '@/core/kept';
import { ShowMessage } from '@/core/notices';
import type { PortfolioImage } from '@/core/records';

/** The ids of the artworks whose further pictures are on their way, to be found if the app is ended meanwhile. */
const unfinished = () => ownPlace<number[]>('unfinished artworks');

export const tellIncomplete = (title: string) =>
  ShowMessage.message(`“${title}” is incomplete. Please edit it to add what is missing.`);

export const rememberUnfinished = (id: number) =>
  unfinished().change((ids = []) => (ids.includes(id) ? ids : [...ids, id]));

export const forgetUnfinished = (id: number) =>
  unfinished().change((ids = []) => {
    const others = ids.filter((other) => other !== id);
    return others.length ? others : undefined;
  });

/** For whoever comes back after the end of the app: their pictures are gone, and the artwork looks finished. */
export async function tellUnfinished(artworks: PortfolioImage[]) {
  for (const id of (await unfinished().read()) ?? []) {
    const artwork = artworks.find((its) => its.id === id);
    if (!artwork) continue;
    tellIncomplete(artwork.image_title ?? '');
    await forgetUnfinished(id);
  }
}
