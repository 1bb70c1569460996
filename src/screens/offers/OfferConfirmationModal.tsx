import { StyleSheet } from 'react-native';

import type { Amount } from '@/core/records';
import { modalStyles } from '@/core/theme';
import { shownAmount, type Money } from '@/domain/money';
import { useForeign } from '@/screens/documents';
import { CentredText, Question } from '@/widgets';

interface Props {
  visible: boolean;
  /** What the client will be asked for. */
  currency: string;
  total: Amount | Money;
  /** The offer is on its way. */
  busy?: boolean;
  onClose: () => void;
  onSubmit: () => void;
}

export function OfferConfirmationModal({ currency, total, busy, onSubmit, ...card }: Props) {
  const foreign = useForeign(currency);
  return (
    <Question
      {...card}
      title="Are you sure you want to submit?"
      answers={[{ label: 'Cancel' }, { label: 'Yes', onPress: onSubmit, busy }]}
    >
      <CentredText style={[modalStyles.ModalInfoTxt, styles.text]}>
        Once you submit your offer the customer will be notified.
      </CentredText>
      {foreign && (
        <CentredText style={[modalStyles.ModalWarningLinkTxt, styles.text]}>
          {`Your offer comes to ${foreign} ${shownAmount(total)}.`}
        </CentredText>
      )}
    </Question>
  );
}

const styles = StyleSheet.create({ text: { marginBottom: 15 } });
