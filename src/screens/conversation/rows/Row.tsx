import type { ReactNode } from 'react';

import { CallRow } from './CallRow';
import { DayHeader } from './DayHeader';
import { isDay, kindOf, type Item } from './items';
import { MessageRow } from './MessageRow';
import { Notice } from './Notice';
import { OfferCard } from './OfferCard';

interface Props {
  item: Item;
  /** It is the first thing that the loaded conversation holds. */
  isFirst: boolean;
  today: string;
  /** Opens the gallery at a picture. */
  onImage: (link: string) => void;
}

export function Row({ item, isFirst, today, onImage }: Props): ReactNode {
  if (isDay(item)) return <DayHeader date={item.date} today={today} />;
  switch (kindOf(item)) {
    case 'call':
      return <CallRow call={item} />;
    case 'offer':
      return <OfferCard row={item} today={today} />;
    case 'notice':
      return <Notice row={item} />;
    default:
      return <MessageRow row={item} isFirst={isFirst} today={today} onImage={onImage} />;
  }
}
