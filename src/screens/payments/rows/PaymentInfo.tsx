/*
 * Shows an explanation as text under a header that says what was paid for; when the item is
 * missing or empty, the header goes together with its wrapper, so no blank title takes up room.
 */
import { Text, View } from 'react-native';

import type { ServerText } from '@/core/records';
import { actionSheetStyles } from '@/core/theme';

interface Props {
  /** What the payment is for; bank transfers may not say. */
  item: ServerText | undefined;
  children: string;
}

export const PaymentInfo = ({ item, children }: Props) => (
  <>
    {item ? (
      <View style={actionSheetStyles.paymentTitleWrap}>
        <Text accessibilityRole="header" style={actionSheetStyles.paymentInfoTitleTxt}>
          {item}
        </Text>
      </View>
    ) : null}
    <Text style={actionSheetStyles.paymentInfoTxt}>{children}</Text>
  </>
);
