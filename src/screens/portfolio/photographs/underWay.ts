import { ownPlace } from '@/core/kept';
import { ShowMessage } from '@/core/notices';
import type { PortfolioImage } from '@/core/records';

/** The titles of the photographs that are on their way, to be found if the app is ended meanwhile. */
const underWay = () => ownPlace<string[]>('photographs under way');

export const remember = (added: string[]) => underWay().change((titles = []) => [...titles, ...added]);

export const forget = (title: string) =>
  underWay().change((titles = []) => {
    const others = titles.filter((other) => other !== title);
    return others.length ? others : undefined;
  });

/** For whoever comes back after the end of the app: what hadn't arrived by then is gone. */
export async function tellLost(photographs: PortfolioImage[]) {
  let lost = 0;
  await underWay().change((titles = []) => {
    lost = titles.filter((title) => photographs.every((its) => its.image_title !== title)).length;
    return undefined;
  });
  if (lost === 1) ShowMessage.message('1 photograph was not uploaded. Please add it again.');
  if (lost > 1) ShowMessage.message(`${lost} photographs were not uploaded. Please add them again.`);
}
