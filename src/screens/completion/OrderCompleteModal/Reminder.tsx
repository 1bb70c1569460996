import { StyleSheet, View } from 'react-native';

import { useSeller } from '@/core/store';
import { layoutStyles } from '@/core/theme';
import { shownAmount } from '@/domain/money';
import { clientBalance, paymentsOf } from '@/domain/payments';
import { documentName, referenceOf, type Billed } from '@/screens/payments';
import { CentredText } from '@/widgets';

interface Props {
  billed: Billed[];
}

/** What the client of a completed job will be asked to pay: not every offer is meant to be. */
export function Reminder({ billed }: Props) {
  const ownCurrency = useSeller((seller) => seller?.currency) ?? '';
  const owed = billed.filter((document) => clientBalance(document).gt(0));
  if (!owed.length) return null;
  return (
    <View style={styles.reminder}>
      <CentredText style={layoutStyles.regularTxtSmall}>Your client will be asked to pay:</CentredText>
      {owed.map((document) => {
        const { kind } = documentName(document);
        const reference = referenceOf(document);
        const balance = shownAmount(clientBalance(document));
        return (
          <CentredText key={reference} style={[layoutStyles.regularTxtSmall, layoutStyles.semiBoldTxt]}>
            {`${document.currency || ownCurrency} ${balance} for ${kind} ${reference}`}
          </CentredText>
        );
      })}
      {billed.length > 1 && owed.some((document) => !paymentsOf(document).length) && (
        <CentredText style={layoutStyles.regularTxtSmall}>
          Please delete first what was only an alternative.
        </CentredText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ reminder: { gap: 4, marginBottom: 15 } });
