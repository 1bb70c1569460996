import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { MixPanelTrack, roleName } from '@/core/analytics';
import { getSeller } from '@/core/store';
import { buttonStyles, colors, layoutStyles } from '@/core/theme';
import { BusyButton } from '@/widgets';

import type { KeywordType } from './rules';
import { TipAction, type TipProps } from './TipAction';

interface Props extends TipProps {
  closeMessage: (keywordType: KeywordType) => void;
}

const texts: Record<KeywordType, (email: string) => string> = {
  call: () =>
    'Learn more about using our phone call feature. After the call please bring the conversation back to the platform for further communication and payments.',
  visit: () =>
    'Site visits are great. Please make sure you bring the conversation back to the platform for payments and further communication.',
  contact: (email) =>
    `Check out your unique email ID for this order. If you need to receive calendar invites from the client, please use this email ${email} .`,
  meeting: () => 'Check out our calendar feature to schedule meeting with clients.',
  termsConditon: () =>
    'Sharing personal payment information is a breach of our terms. Only Quellary invoices/offers should be used on the platform.',
};

/** A reminder that floats above the message box: draw it inside the box's container. */
export function KeyWordPopMessage({ closeMessage, ...tip }: Props) {
  const { keywordType, orderId, sellerEmailId } = tip;
  const { height } = useWindowDimensions();

  const opened = useEffectEvent(() => {
    const seller = getSeller();
    const role = roleName(seller?.seller_role);
    MixPanelTrack.keywordPopMessage(seller?.seller_id, orderId, keywordType, seller?.email, role);
  });
  useEffect(() => opened(), [keywordType]);

  return (
    <View accessibilityLiveRegion="polite" style={[styles.place, { minHeight: height * 0.2 }]}>
      <View style={styles.card}>
        <Text style={layoutStyles.regularTxtSmall}>{texts[keywordType](sellerEmailId)}</Text>
        <View style={styles.buttons}>
          <TipAction {...tip} />
          <BusyButton
            label="Got It"
            onPress={() => closeMessage(keywordType)}
            style={styles.button}
            textStyle={buttonStyles.btntxtSmall}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // On a small phone it grows upwards rather than over the text that is being typed.
  place: { position: 'absolute', bottom: '100%', left: 0, right: 0, zIndex: 2, paddingHorizontal: 10 },
  card: {
    ...layoutStyles.boxShadowCustom,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.borderDivisionColor,
    marginBottom: 8,
  },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', gap: 10, marginTop: 10 },
  button: { width: 'auto', minHeight: 40, marginVertical: 0, paddingHorizontal: 16 },
});
