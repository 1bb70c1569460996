import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { formatDate } from '@/core/dates';
import type { SellerDetails } from '@/core/records';
import { colors, layoutStyles } from '@/core/theme';
import { Pressable } from '@/widgets';

import { NewPlatformAgreementModal } from './NewPlatformAgreementModal';

/** For sellers who have signed: says when, and opens what they signed. */
export function NewPlatformAgreement({ sellerDetails }: { sellerDetails: SellerDetails[] }) {
  const [open, setOpen] = useState(false);
  const date = formatDate(sellerDetails[0]?.new_platform_agreement_date, 'MMM D, YYYY');

  return (
    <>
      <Pressable accessibilityRole="button" onPress={() => setOpen(true)} style={styles.pill}>
        <Text style={layoutStyles.regularTxtExtraSmall}>
          {date ? `Signed Agreement: ${date}` : 'Signed Agreement'}
        </Text>
      </Pressable>
      {open && (
        <NewPlatformAgreementModal
          orderId=""
          sellerDetails={sellerDetails}
          closeModal={() => setOpen(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    paddingVertical: 4,
    paddingHorizontal: 14,
    borderWidth: 2,
    borderRadius: 50,
    borderColor: colors.sungoldColor,
  },
});
