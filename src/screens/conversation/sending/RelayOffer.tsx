import { StyleSheet, Text, View } from 'react-native';

import type { Id } from '@/core/api';
import { colors, layoutStyles, modalStyles } from '@/core/theme';
import { CopyIcon } from '@/icons';
import { CentredText, IconButton } from '@/widgets';

import { copyRelayAddress } from '../notices';

interface Props {
  /** The address under which the seller gets this order's mail. */
  artistEmail: string;
  orderId: Id;
}

/** Offered in place of the seller's own address. */
export const RelayOffer = ({ artistEmail, orderId }: Props) => (
  <View style={modalStyles.modalDivisionGapHalf}>
    <CentredText style={modalStyles.ModalInfoTxt}>
      It looks like you have tried sharing your email. Please try our order based email{' '}
      <Text style={layoutStyles.primaryBoldText}>{artistEmail}</Text>
    </CentredText>
    {artistEmail !== '' && (
      <IconButton
        label="Copy the email address"
        onPress={() => void copyRelayAddress(artistEmail, orderId, 'Sensitive info popup')}
        style={styles.copy}
      >
        <CopyIcon width={20} height={20} filledColor={colors.black} />
      </IconButton>
    )}
  </View>
);

const styles = StyleSheet.create({ copy: { alignSelf: 'center', padding: 12 } });
