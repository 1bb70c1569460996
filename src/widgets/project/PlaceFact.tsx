import { StyleSheet, Text, View } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { masked } from '@/domain/orderFacts';
import { ExternalLinkIcon } from '@/icons';

import { Fact } from './Fact';

interface Props {
  label: string;
  place: string;
  /** The seller may not know the place. */
  blocked: boolean;
  showOnMap: (place: string) => void;
}

/** Leads to a map unless the seller may not know the place. */
export function PlaceFact({ label, place, blocked, showOnMap }: Props) {
  if (blocked || !place) {
    return (
      <Fact shape="wide" kind="place" label={label}>
        {masked(place)}
      </Fact>
    );
  }
  return (
    <Fact shape="wide" kind="place" label={label} onPress={() => showOnMap(place)}>
      <View style={styles.link}>
        <Text style={[layoutStyles.regularTxtSmall, styles.text]}>{place}</Text>
        <ExternalLinkIcon width={12} height={12} filledColor={colors.secondaryBlack} />
      </View>
    </Fact>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  text: { flexShrink: 1 },
});
