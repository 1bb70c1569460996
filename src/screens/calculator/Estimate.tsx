/*
 * Turns the calculator's answers into a price in the chosen currency, with an offer button where
 * an order waits for it. `useRate` supplies the rate, `getPriceValue` the figures, and without a
 * rate `NotThere` takes their place. The currency isn't held here: a choice goes out through
 * `onCurrency` and has to come back in `answers`.
 */
import { StyleSheet, View } from 'react-native';

import { convertCurrency } from '@/core/helpers';
import { useLoad } from '@/core/hooks';
import { useSeller } from '@/core/store';
import { colors, layoutStyles } from '@/core/theme';
import { amountText, shownAmount } from '@/domain/money';
import { BusyButton, CentredText, NotThere } from '@/widgets';
import { CurrencyPicker } from '@/widgets/form';

import { Figures } from './Figures';
import { getPriceValue, ownCurrency, type Answers } from './rules';

/** What the seller's own currency is worth in another. Missing until that is known. */
function useRate(currency: string) {
  const own = useSeller(ownCurrency);
  const isOwn = currency === own;
  // Asks what one unit of the own currency is worth. A failed conversion becomes undefined, the
  // same as a rate not yet known, so no price is shown with a wrong rate.
  const { data, state, reload } = useLoad(() => convertCurrency(1, own, currency).catch(() => undefined), {
    of: [own, currency],
    when: !isOwn,
  });
  // The own currency needs no request: its rate is 1, and the figures show at once.
  return { rate: isOwn ? 1 : data, state, reload };
}

interface Props {
  answers: Answers;
  choosesCurrency: boolean;
  onCurrency: (currency: string) => void;
  /** Missing where no order waits for the figure. */
  onOffer?: (total: string) => void;
}

/** What the mural comes to, never in another currency than the one it names. */
export function Estimate({ answers, choosesCurrency, onCurrency, onOffer }: Props) {
  const { currency } = answers;
  const { rate, ...load } = useRate(currency);
  // Compared with undefined because that alone means the rate is missing.
  const figures = rate === undefined ? undefined : getPriceValue(answers, rate);
  // The offer gets this same text, so it matches the amount on the button. At "0.00" there is
  // nothing to offer and the button stays away.
  const total = amountText(figures?.total);

  return (
    <View style={styles.panel}>
      {choosesCurrency && <CurrencyPicker value={currency} onChange={onCurrency} />}
      {figures ? (
        <>
          <CentredText style={[layoutStyles.regularTxtSmall, styles.note]}>
            This is a general guideline, and prices will vary based on several factors, including the
            complexity of the design, the intricacies of the surface to be painted, travel, and more.
          </CentredText>
          <CentredText accessibilityRole="header" style={[layoutStyles.pageTitleTextTernary, styles.heading]}>
            the estimated price is
          </CentredText>
          <Figures currency={currency} {...figures} />
          {onOffer && total !== '0.00' && (
            <BusyButton label={`Make An Offer ${shownAmount(total)}`} onPress={() => onOffer(total)} />
          )}
        </>
      ) : (
        <NotThere {...load} failed={`The price could not be converted to ${currency}.`} picture={null} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { marginTop: 20, minHeight: 200, backgroundColor: colors.white },
  note: { marginVertical: 15 },
  heading: { textTransform: 'uppercase' },
});
