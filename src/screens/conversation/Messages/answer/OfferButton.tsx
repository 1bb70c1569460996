import { StyleSheet } from 'react-native';

import type { Id } from '@/core/api';
import { BusyButton } from '@/widgets';
import { useDraft } from '@/widgets/writing';

/** Makes room for the message as soon as there is one. */
export function OfferButton({ orderId, onPress }: { orderId: Id; onPress: () => void }) {
  const [text] = useDraft(orderId);
  return (
    text === '' && <BusyButton label="Make An Offer (Invoice)" onPress={onPress} style={styles.button} />
  );
}

const styles = StyleSheet.create({ button: { width: 'auto', marginHorizontal: 10, marginVertical: 4 } });
