import { StyleSheet, Text, View } from 'react-native';

import { colors, fonts, layoutStyles } from '@/core/theme';
import { isPresent } from '@/domain/orderFacts';
import { useOpenOrder } from '@/screens/openOrder';

/** The tips that the client gave, if any. */
export function AddTip() {
  const { tips } = useOpenOrder();
  if (!tips.length) return null;

  const isOne = tips.length === 1;
  return (
    <View style={styles.box}>
      <Text style={styles.title}>{`You've received ${isOne ? 'a tip!' : 'tips!'}`}</Text>
      {tips.map(({ currency, amount, artist_amount }, place) => (
        <View key={place} style={styles.row}>
          <Text style={layoutStyles.regularTxtSmall}>{isOne ? 'Tip' : `Tip ${place + 1}`}</Text>
          <Text
            style={layoutStyles.regularTxtSmall}
          >{`${currency ?? ''} ${isPresent(artist_amount) ? artist_amount : amount}`}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginHorizontal: '5%',
    marginVertical: 10,
    padding: 15,
    gap: 6,
    borderWidth: 2,
    borderColor: colors.lavenderColor,
    borderRadius: 7.5,
    backgroundColor: 'rgba(159,170,205,.3)',
  },
  title: { fontFamily: fonts.bodySemiBold, fontSize: fonts.paraSizeTwo, color: colors.primary },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
