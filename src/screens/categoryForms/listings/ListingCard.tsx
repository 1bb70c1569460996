import { StyleSheet, Text, View } from 'react-native';

import type { SellerPricing } from '@/core/records';
import { useSeller } from '@/core/store';
import { colors, layoutStyles, profileFormStyles } from '@/core/theme';
import { BinIcon, PencilIcon } from '@/icons';
import { IconButton } from '@/widgets';

import type { Kind } from './kinds';

interface Props {
  listing: SellerPricing;
  kind: Kind;
  speciality?: string;
  onEdit: () => void;
  onDelete: () => void;
}

export function ListingCard({ listing, kind, speciality, onEdit, onDelete }: Props) {
  const sign = useSeller((seller) => seller?.currency_sign) ?? '';
  const { title, tagline, description, price = '' } = listing;

  return (
    <View style={[layoutStyles.boxShadowCustom, styles.card]}>
      <View style={styles.row}>
        <Text numberOfLines={1} style={[profileFormStyles.wbCardTitleTxt, styles.grows]}>
          {title}
        </Text>
        {price !== null && price !== '' && (
          <Text style={profileFormStyles.wbCardPriceTxt}>{`${sign} ${kind.shownPrice(price)}`}</Text>
        )}
      </View>
      {speciality && <Text style={layoutStyles.regularTxtSmall}>{speciality}</Text>}
      <Text numberOfLines={1} style={profileFormStyles.wbCardTaglineTxt}>
        {tagline}
      </Text>
      {description ? (
        <Text numberOfLines={2} style={profileFormStyles.wbCardDescriptionTxt}>
          {description}
        </Text>
      ) : null}
      <View style={[styles.row, styles.atEnd]}>
        <IconButton label={`Edit ${title}`} onPress={onEdit} style={styles.button}>
          <PencilIcon width={18} height={18} />
        </IconButton>
        <IconButton label={`Delete ${title}`} onPress={onDelete} style={styles.button}>
          <BinIcon width={18} height={18} filledColor={colors.customRed} />
        </IconButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 15, marginTop: 15, gap: 5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  grows: { flex: 1 },
  atEnd: { justifyContent: 'flex-end' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: colors.bgQuinary,
  },
});
