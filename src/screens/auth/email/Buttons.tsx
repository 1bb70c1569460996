import { StyleSheet, View } from 'react-native';

import { buttonStyles } from '@/core/theme';
import { BusyButton } from '@/widgets';

interface Props {
  busy: boolean;
  verify: () => void;
  /** Possible at any time: on a bad line an answer may take long. */
  cancel: () => void;
}

const half = { style: buttonStyles.modalHalfbtn, textStyle: buttonStyles.btntxtSmall };

export const Buttons = ({ busy, verify, cancel }: Props) => (
  <View style={styles.row}>
    <BusyButton label="Cancel" variant="btnSecondary" onPress={cancel} {...half} />
    <BusyButton label="Verify Email" busy={busy} onPress={verify} {...half} />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
