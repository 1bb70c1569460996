import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { COMMON_FAILURE, ShowMessage } from '@/core/notices';
import type { Offer } from '@/core/records';
import { colors, invoiceQuoteCardStyles as card, layoutStyles } from '@/core/theme';
import { shownAmount, type Money } from '@/domain/money';
import { AttachIcon, EyeIcon } from '@/icons';
import { useOpenOrder } from '@/screens/openOrder';
import { BusyButton } from '@/widgets';
import { Menu, showSheet } from '@/widgets/sheet';

import { offerByCount, offerId } from '../counts';
import { attachOffer, viewOffer } from '../papers';
import { useOfferList } from '../useOfferList';

import { cutLabel } from './pieces/cutLabel';
import { Pencil } from './pieces/marks';
import type { Price } from './rules/price';
import { SummaryButton } from './SummaryButton';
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

const Line = ({ label, amount }: { label: string; amount: Money }) => (
  <View style={card.invoiceQuoteViewItem}>
    <Text style={[card.invoiceQuoteListTitle, styles.label]}>{label}</Text>
    <Text style={card.invoiceQuoteListValue}>{shownAmount(amount)}</Text>
  </View>
);

/** What has just been saved, and what can be done with it next. */
export function OfferSummary({ count, isDraft, price, onEdit, onDone }: Props) {
  const { orderId } = useOpenOrder();
  const refetchOfferList = useOfferList();
  const track = (action: string) => trackOffers(orderId, count, action);

  /** What the app knows may be older than the save. */
  async function withOffer(act: (offer: Offer) => unknown) {
    const offer = offerByCount((await refetchOfferList()) ?? [], count);
    if (!offer || act(offer) === false) ShowMessage.message(COMMON_FAILURE);
  }

  const attach = (offer: Offer, paper: 'quote' | 'invoice') => {
    if (!attachOffer(offer, paper)) ShowMessage.message(COMMON_FAILURE);
    track(paper === 'quote' ? 'Attach Quote' : 'Attach Invoice');
  };

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={card.invoiceQuoteViewItem}>
        <Text accessibilityRole="header" style={card.invoiceQuoteViewTitleID}>
          Offer : {offerId(orderId, count)}
        </Text>
        {isDraft && <Text style={[layoutStyles.regularTxtExtraSmall, styles.draft]}>Draft</Text>}
      </View>
      <Text style={card.invoiceQuoteAmount}>{shownAmount(price.total)}</Text>
      <Text style={card.invoiceQuoteAmountInfoTxt}>Total Commission Amount</Text>
      <Line label={cutLabel('Less QLY cut', price)} amount={price.commission} />
      <Line label="Payable to You" amount={price.payable} />

      <View style={styles.buttons}>
        {!isDraft && (
          <SummaryButton
            label="Attach"
            color="#F7C9D4"
            onPress={() => withOffer((offer) => showSheet(ATTACH, offer))}
          >
            <AttachIcon width={22} height={22} />
          </SummaryButton>
        )}
        <SummaryButton
          label="View"
          color="#CFE6F7"
          onPress={async () => {
            await withOffer(viewOffer);
            track('View Offer');
          }}
        >
          <EyeIcon width={22} height={22} />
        </SummaryButton>
        <SummaryButton
          label="Edit"
          color={colors.bgPrimary}
          onPress={async () => {
            await withOffer(onEdit);
            track('Edit Offer');
          }}
        >
          <Pencil size={22} color={colors.black} />
        </SummaryButton>
      </View>
      <BusyButton label="Done" onPress={onDone} />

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
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20 },
  label: { flex: 1 },
  draft: {
    fontFamily: card.currencyTxt.fontFamily,
    backgroundColor: colors.bgPrimary,
    borderRadius: 20,
    overflow: 'hidden',
    paddingVertical: 2,
    paddingHorizontal: 12,
  },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 30, marginVertical: 25 },
});
