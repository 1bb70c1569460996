import { ownPlace } from '@/core/kept';
import { ShowMessage } from '@/core/notices';
import type { PortfolioImage } from '@/core/records';

/** The titles of the artworks whose further pictures are on their way, to be found if the app is ended meanwhile. */
const unfinished = () => ownPlace<string[]>('unfinished artworks');

export const incompleteText = (title: string) =>
  `“${title}” is incomplete. Please edit it to add what is missing.`;

export const rememberUnfinished = (title: string) => unfinished().change((titles = []) => [...titles, title]);

export const forgetUnfinished = (title: string) =>
  unfinished().change((titles = []) => {
    const others = titles.filter((other) => other !== title);
    return others.length ? others : undefined;
  });

/** For whoever comes back after the end of the app: their pictures are gone, and the artwork looks finished. */
export async function tellUnfinished(artworks: PortfolioImage[]) {
  for (const title of (await unfinished().read()) ?? []) {
    if (!artworks.some(({ image_title }) => image_title === title)) continue;
    ShowMessage.message(incompleteText(title));
    await forgetUnfinished(title);
  }
}
