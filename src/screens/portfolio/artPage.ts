import { sites } from '@/core/config';
import { parseArtURL } from '@/core/helpers';
import { open } from '@/core/navigation';
import type { ServerText } from '@/core/records';
import { getSeller } from '@/core/store';

interface Art {
  id: number;
  title: ServerText | undefined;
  seller_id: number;
}

/** Where clients see an artwork. */
const artPage = ({ id, title, seller_id }: Art) =>
  `${sites.public}/art/${parseArtURL(title)}/${id}/${seller_id}`;

export function openArtPage(art: Art) {
  const { profile_name, city } = getSeller() ?? {};
  const title = `${art.title ?? ''} by ${profile_name ?? ''} in ${city ?? ''}`;
  open('WebViewScreen', { link: artPage(art), title });
}
