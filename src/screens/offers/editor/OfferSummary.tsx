import { StyleSheet, Text } from 'react-native';

import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import type { Offer } from '@/core/records';
import { colors, invoiceQuoteCardStyles as card, layoutStyles } from '@/core/theme';
import { Summary, SummaryButton, type Price } from '@/screens/documents';
import { useHasStayed, useOpenOrder } from '@/screens/openOrder';
import { Menu, showSheet } from '@/widgets/sheet';

import { offerByCount, offerId } from '../counts';
import { attachOffer, viewOffer } from '../papers';

import { cutLabel } from './cutLabel';
import { trackOffers } from './track';

export interface Saved {
  count: number;
  isDraft: boolean;
  /** It has just gone to the client. */
  isSent?: boolean;
  price: Price;
}

interface Props extends Saved {
  onEdit: () => void;
  onDone: () => void;
}

const ATTACH = 'attach_offer_sheet';

/** What has just been saved, and what can be done with it next. */
export function OfferSummary({ count, isDraft, price, onEdit, onDone }: Props) {
  const { orderId, refetchDocuments } = useOpenOrder();
  const hasStayed = useHasStayed({ inEditor: true });
  const track = (action: string) => trackOffers(orderId, count, action);
  const id = offerId(orderId, count);

  /** What the app knows may be older than the save. */
  async function withOffer(act: (offer: Offer) => unknown) {
    const offer = offerByCount((await refetchDocuments())?.offers ?? [], count);
    if (!hasStayed()) return;
    if (!offer || act(offer) === false) ShowMessage.message(COMMON_FAILURE);
  }

  const attach = (offer: Offer, paper: 'quote' | 'invoice') => {
    if (!attachOffer(offer, paper)) ShowMessage.message(COMMON_FAILURE);
    track(paper === 'quote' ? 'Attach Quote' : 'Attach Invoice');
  };

  return (
    <>
      <Summary
        title={`Offer : ${id}`}
        beside={isDraft && <Text style={[layoutStyles.regularTxtExtraSmall, styles.draft]}>Draft</Text>}
        price={price}
        cut={cutLabel('Less QLY cut', price)}
        onDone={onDone}
      >
        {!isDraft && (
          <SummaryButton
            label="Attach"
            of={`offer ${id}`}
            onPress={() => withOffer((offer) => showSheet(ATTACH, offer))}
          />
        )}
        <SummaryButton
          label="View"
          of={`offer ${id}`}
          onPress={async () => {
            await withOffer(viewOffer);
            track('View Offer');
          }}
        />
        <SummaryButton
          label="Edit"
          of={`offer ${id}`}
          onPress={async () => {
            track('Edit Offer');
            onEdit();
          }}
        />
      </Summary>
      <Menu<Offer>
        id={ATTACH}
        entries={(offer) => [
          Boolean(offer.offer_items?.[0]?.is_make_an_offer) && {
            label: 'Attach Quote',
            onPress: () => attach(offer, 'quote'),
          },
          { label: 'Attach Invoice', onPress: () => attach(offer, 'invoice') },
        ]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  draft: {
    fontFamily: card.currencyTxt.fontFamily,
    backgroundColor: colors.bgPrimary,
    borderRadius: 20,
    overflow: 'hidden',
    paddingVertical: 2,
    paddingHorizontal: 12,
  },
});
