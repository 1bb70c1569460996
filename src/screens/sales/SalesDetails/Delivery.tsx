import { Text } from 'react-native';

import type { BuyArtSale } from '@/core/records';
import { layoutStyles } from '@/core/theme';

import { Lines } from '../Lines';
import { deliveryOf } from '../rules';

import { Section } from './Section';

export function Delivery({ sale }: { sale: BuyArtSale }) {
  const delivery = deliveryOf(sale);
  if (!delivery) return null;
  const { name, lines } = delivery;
  return (
    <Section title="Shipping Details">
      {name !== '' && (
        <Text selectable style={[layoutStyles.regularTxtSmall, layoutStyles.semiBoldTxt]}>
          {name}
        </Text>
      )}
      <Lines lines={lines} />
    </Section>
  );
}
