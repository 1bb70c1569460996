import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { actionSheetStyles } from '@/core/theme';
import { BusyButton } from '@/widgets';
import { Sheet, SheetClose } from '@/widgets/sheet';

interface Props<Payload> {
  /** Of this row alone: an order has many of them. */
  id: string;
  /** About the payment that was pressed, whatever the row shows meanwhile. */
  children: (payload: Payload, close: () => Promise<void>) => ReactNode;
}

/** Explains a payment. */
export const PaymentSheet = <Payload,>({ id, children }: Props<Payload>) => (
  <Sheet<Payload> id={id}>
    {(payload, close) => (
      <>
        <SheetClose onPress={() => void close()} />
        <View style={styles.body}>
          <View style={[actionSheetStyles.paymentInfoViewWrap, styles.info]}>{children(payload, close)}</View>
          <BusyButton label="Close" onPress={() => void close()} />
        </View>
      </>
    )}
  </Sheet>
);

const styles = StyleSheet.create({
  body: { paddingHorizontal: '6%', paddingBottom: 10 },
  info: { marginTop: 0 },
});
