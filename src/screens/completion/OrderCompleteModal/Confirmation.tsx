import { StyleSheet, View } from 'react-native';

import { layoutStyles, modalStyles } from '@/core/theme';
import type { Billed } from '@/screens/payments';
import { Answers, CentredText } from '@/widgets';
import { useCardFoot } from '@/widgets/useCardFoot';

import { EaselPicture } from './EaselPicture';
import { Reminder } from './Reminder';

interface Props {
  /** The seller's report is stored already. */
  isReported: boolean;
  /** What the client will be reminded of. */
  billed: Billed[];
  busy: boolean;
  onYes: () => void;
  onNo: () => void;
}

/** There is no way back from a completed job. */
export const Confirmation = ({ isReported, billed, busy, onYes, onNo }: Props) => (
  <>
    <EaselPicture />
    <CentredText style={[modalStyles.ModalInfoTxt, styles.question]}>
      Are you sure you want to mark this project as Complete?
    </CentredText>
    {isReported && (
      <CentredText style={[layoutStyles.regularTxtSmall, styles.reported]}>
        Your report has been saved. You can add files to it once the project is complete.
      </CentredText>
    )}
    {/* Nobody should answer while a notice covers what that will do. */}
    <View {...useCardFoot()}>
      <Reminder billed={billed} />
      <CentredText style={[layoutStyles.regularTxtSmall, layoutStyles.redTxt]}>
        Once you change the status to complete, you cannot change it back. A payment reminder and a review
        email will also be sent to the client.
      </CentredText>
      <Answers onClose={onNo} answers={[{ label: 'No' }, { label: 'Yes', busy, onPress: onYes }]} />
    </View>
  </>
);

const styles = StyleSheet.create({ question: { marginVertical: 15 }, reported: { marginBottom: 15 } });
