import { StyleSheet, Text, View } from 'react-native';

import type { Form } from '@/core/hooks';
import { useSeller } from '@/core/store';
import { growth, inputStyles, profileFormStyles } from '@/core/theme';
import { shownAmount } from '@/domain/money';
import { AmountField } from '@/widgets/form';

import type { Package } from './packages';
import { clientPrice, nameOf, type Prices } from './pricing';

interface Props {
  /** The speciality. */
  name: string;
  packages: Package[];
  form: Pick<Form<Prices>, 'text' | 'answers'>;
}

/** The packages of a speciality, each with the seller's price and what clients pay for it. */
export function PackageTable({ name, packages, form }: Props) {
  const sign = useSeller((seller) => seller?.currency_sign) ?? '';

  return (
    <View role="group" aria-label={name}>
      <Text
        accessibilityRole="header"
        maxFontSizeMultiplier={growth.large}
        style={profileFormStyles.makeupPriceTitleTxt}
      >
        {`Pricing for ${name}`}
      </Text>
      {packages.map((each) => (
        <View key={each.title}>
          <Text style={profileFormStyles.makeupPriceTitleTwoTxt}>{each.title}</Text>
          <Text style={profileFormStyles.makeupPriceTitleTwoInfoTxt}>{each.description}</Text>
          <View style={styles.prices}>
            <View style={styles.price}>
              <AmountField
                {...form.text(nameOf(each))}
                label="Your Price"
                accessibilityLabel={`Your Price, ${each.title}`}
              />
            </View>
            <View style={styles.price}>
              <Text style={inputStyles.txtLabel}>Client Pays</Text>
              <Text style={profileFormStyles.makeupPriceQLYPriceTxt}>
                {`${sign}${shownAmount(clientPrice(form.answers[nameOf(each)]))}`}
              </Text>
            </View>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  prices: { flexDirection: 'row', gap: 20 },
  price: { flex: 1 },
});
