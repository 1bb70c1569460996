import { StyleSheet, Text, View } from 'react-native';

import { useRecords } from '@/core/hooks';
import { useSeller, useServiceData, useStore } from '@/core/store';
import { colors, fonts, headerStyles } from '@/core/theme';
import { profileScore, rowsFor } from '@/domain/profileScore';
import { NotThere, ProgressRing } from '@/widgets';

import { ChecklistRow } from './ChecklistRow';

/** What is still missing in the seller's profile, each with the way to fill it in. */
export function Checklist({ onClose }: { onClose: () => void }) {
  const records = useRecords('seller', 'serviceData');
  const seller = useSeller();
  const service = useServiceData();
  const subCategories = useStore((state) => state.allSubCategoriesList);
  if (!seller || !service) return <NotThere {...records} picture={null} />;

  const { total, missing } = profileScore(service.sellerInfo?.[0] ?? seller, service, subCategories);
  return (
    <>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          Incomplete Fields
        </Text>
        <ProgressRing percentage={100 - total} size={50} stroke={4} color={colors.customRed}>
          <Text style={headerStyles.titlePercentageTxt}>{100 - total}%</Text>
        </ProgressRing>
      </View>
      {rowsFor(missing).map((row) => (
        <ChecklistRow key={row.value} row={row} onClose={onClose} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  // Below the cross in the corner.
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 16, marginBottom: 18 },
  title: { fontFamily: fonts.headingBold, fontSize: fonts.paraSizeOne, lineHeight: 26, color: colors.black },
});
