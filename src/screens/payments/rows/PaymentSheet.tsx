import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { actionSheetStyles } from '@/core/theme';
import { BusyButton } from '@/widgets';
import { Sheet, SheetClose } from '@/widgets/sheet';

interface Props<Payload> {
  /** Of this row alone: an order has many of them. */
  id: string;
  /** About the payment that was pressed, whatever the row shows meanwhile. */
  children: (payload: Payload, close: () => Promise<void>) => ReactNode;
}

/** What the sheet needs above and below the explanation. */
const AROUND = 230;

/** Explains a payment. */
export function PaymentSheet<Payload>({ id, children }: Props<Payload>) {
  const { height } = useWindowDimensions();
  return (
    <Sheet<Payload> id={id} label="About this payment">
      {(payload, close) => (
        <>
          <SheetClose onPress={() => void close()} />
          <View style={styles.body}>
            <View
              style={[actionSheetStyles.paymentInfoViewWrap, styles.info, { maxHeight: height - AROUND }]}
            >
              {children(payload, close)}
            </View>
            <BusyButton label="Close" onPress={() => void close()} />
          </View>
        </>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: '6%', paddingBottom: 10 },
  info: { marginTop: 0, overflow: 'hidden' },
});
