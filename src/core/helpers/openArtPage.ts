import { sites } from '@/core/config';
import { open } from '@/core/navigation';
import type { ServerText } from '@/core/records';
import { getSeller } from '@/core/store';

import { parseArtURL } from './parseArtURL';

interface Art {
  id: number | null | undefined;
  title: ServerText | undefined;
  /** In its address, where that has another name than the title. */
  name?: ServerText;
  seller_id: number | null | undefined;
}

/** Where clients see an artwork. */
const artPage = ({ id, title, name = title, seller_id }: Art) =>
  `${sites.public}/art/${parseArtURL(name)}/${id}/${seller_id}`;

export function openArtPage(art: Art) {
  const { profile_name, city } = getSeller() ?? {};
  const title = `${art.title ?? ''} by ${profile_name ?? ''} in ${city ?? ''}`;
  open('WebViewScreen', { link: artPage(art), title });
}
