import type { ReactNode } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { formatDate } from '@/core/dates';
import { capitalised } from '@/core/helpers';
import { open } from '@/core/navigation';
import type { BuyArtSale } from '@/core/records';
import { colors, layoutStyles } from '@/core/theme';
import { artworkPicture } from '@/domain/artworks';
import { isCancelled } from '@/domain/orderFacts';
import { BusyButton, QlyImage } from '@/widgets';

import { Lines } from './Lines';
import { OrderNumber } from './OrderNumber';
import { buyer, orderNumber, paymentNotice, priceOf, sizeOf } from './rules';
import { StatusChip } from './StatusChip';
import { saleStyles } from './styles';

interface ColumnProps {
  title: string;
  /** Fixed, so that it stands below the same one of the card above, however long their texts are. */
  width: number;
  children: ReactNode;
}

function Column({ title, width, children }: ColumnProps) {
  const { fontScale } = useWindowDimensions();
  return (
    <View style={[styles.column, { width: width * fontScale }]}>
      <Text style={[layoutStyles.regularTxtExtraSmall, layoutStyles.semiBoldTxt]}>{title}</Text>
      {children}
    </View>
  );
}

/** An artwork that a client bought. */
export function SalesBlock({ sale }: { sale: BuyArtSale }) {
  const price = priceOf(sale);
  return (
    <View style={saleStyles.card}>
      <View style={styles.top}>
        <QlyImage url={artworkPicture(sale.image_link)} style={styles.picture} />
        <View style={styles.about}>
          <Text numberOfLines={1} style={layoutStyles.primaryBoldText}>
            {capitalised(sale.image_title ?? '')}
          </Text>
          <OrderNumber sale={sale} />
          <Lines lines={[['Dimensions:', sizeOf(sale)]]} />
        </View>
      </View>
      <View style={styles.facts}>
        <Column title="Details" width={112}>
          <Text style={layoutStyles.regularTxtExtraSmall}>
            {`Date: ${formatDate(sale.created_at, 'DD-MM-YYYY')}`}
          </Text>
          <Text style={layoutStyles.regularTxtExtraSmall}>{`Name: ${buyer(sale)}`}</Text>
        </Column>
        {price !== '' && (
          <Column title="Amount" width={88}>
            <Text style={layoutStyles.regularTxtExtraSmall}>{`Price: ${price}`}</Text>
          </Column>
        )}
        {sale.status ? (
          <Column title="Status" width={114}>
            <StatusChip status={sale.status} cancelled={isCancelled(sale)} />
          </Column>
        ) : null}
      </View>
      <Text style={styles.notice}>{paymentNotice(sale)}</Text>
      <BusyButton
        label="Update Details"
        style={styles.button}
        onPress={() => open('SalesDetails', { data: sale, title: orderNumber(sale) })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', gap: 12 },
  picture: { width: 80, height: 80, borderRadius: 6 },
  about: { flex: 1, gap: 2 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  column: { gap: 2, maxWidth: '100%' },
  notice: {
    ...layoutStyles.regularTxtExtraSmall,
    padding: 10,
    borderRadius: 6,
    backgroundColor: colors.lightOrange,
    overflow: 'hidden',
  },
  button: { marginVertical: 0, minHeight: 44 },
});
