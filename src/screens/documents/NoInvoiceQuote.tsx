import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors, fonts, layoutStyles } from '@/core/theme';
import { NewDocumentIcon } from '@/icons';
import { BusyButton, CentredText } from '@/widgets';

interface Props {
  ref?: Ref<View>;
  /** What the order has none of. */
  txt: 'Offer' | 'Quote & Invoice' | 'Quote' | 'Invoice';
  /** What makes one. */
  buttons: { label: string; onPress: () => void }[];
}

/** Invites the seller to the first document of an order. */
export function NoInvoiceQuote({ ref, txt, buttons }: Props) {
  const several = txt === 'Quote & Invoice' ? 's' : '';
  const attached = txt === 'Offer' ? 'offer' : 'quote/invoice';
  return (
    <View ref={ref} style={[layoutStyles.boxShadowCustom, styles.card]}>
      <NewDocumentIcon width={126} height={180} />
      <CentredText style={styles.text}>
        {`Design a ${txt} by clicking the button${several} below. Once completed, attach the ${attached} and send it to your client.`}
      </CentredText>
      {buttons.map(({ label, onPress }, place) => (
        <BusyButton
          key={label}
          label={label}
          variant={place === 0 ? 'btnPrimary' : 'btnSecondary'}
          onPress={onPress}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', marginHorizontal: 40, marginVertical: 20, padding: 20 },
  text: {
    fontFamily: fonts.bodyRegular,
    fontSize: fonts.paraSizeOne,
    lineHeight: fonts.lineHeightParaSizeOne,
    color: colors.secondaryBlack,
    marginVertical: 10,
  },
});
