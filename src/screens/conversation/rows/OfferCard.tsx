import { config, sites } from '@/core/config';
import { open } from '@/core/navigation';
import type { ChatMessage } from '@/core/records';

import { Author } from './Author';
import { Card } from './Card';
import { SmallButton } from './SmallButton';

/** Staging keeps its papers beside the real ones. */
const paperOf = (offerId: string) =>
  config.TEST_MODE
    ? `${sites.documents}/staging-invoice-img/invoice_0${offerId}.pdf`
    : `${sites.documents}/invoice-img/invoice_${offerId}.pdf`;

export const OfferCard = ({ row, today }: { row: ChatMessage; today: string }) => (
  <Author row={{ ...row, message_from: null }} from="seller" today={today}>
    <Card title={row.notification_content ?? ''}>
      <SmallButton
        label="View Offer (invoice/quote)"
        onPress={() => open('PdfScreen', { link: paperOf(row.offer_id ?? '') })}
      />
    </Card>
  </Author>
);
