import { StyleSheet, Text, View } from 'react-native';

import type { BuyArtSale } from '@/core/records';
import { layoutStyles } from '@/core/theme';
import { isPresent } from '@/domain/orderFacts';
import { linksOf, ShowAttachment } from '@/screens/attachments';

import { Lines } from '../Lines';
import { hasLeft, known } from '../rules';

import { Section } from './Section';

/** How the artwork travels, as the seller told it. */
export function Tracking({ sale }: { sale: BuyArtSale }) {
  if (!hasLeft(sale) || !isPresent(sale.tracking_id)) return null;
  const files = linksOf(sale.attachments);
  return (
    <Section title="Tracking Details">
      <Lines
        lines={known([
          ['Shipping Carrier:', sale.shipping_carrier],
          ['Tracking Url:', sale.tracking_url],
          ['Tracking Id:', sale.tracking_id],
          ['Notes:', sale.notes],
        ])}
      />
      {files.length > 0 && (
        <>
          <Text style={[layoutStyles.regularTxtSmall, layoutStyles.semiBoldTxt]}>Attachments</Text>
          <View style={styles.files}>
            <ShowAttachment arrayOfAttachments={files} />
          </View>
        </>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({ files: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
