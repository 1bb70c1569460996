import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { useSend } from '@/core/hooks';
import type { CtaListType } from '@/core/records';
import { colors, layoutStyles } from '@/core/theme';
import type { LevelCriterion } from '@/domain/levels';
import { CheckFilledRoundIcon } from '@/icons';

import { Pressable } from '../Pressable';
import { ProgressBar } from '../ProgressBar';

interface Props {
  criterion: LevelCriterion;
  markSize: number;
  /** Shows the orders that hold the seller back. */
  onTrack: (type: CtaListType) => Promise<void>;
}

export function Criterion({ criterion, markSize, onTrack }: Props) {
  const { title, description, earned, percentage, goal, now, type } = criterion;
  const [send, busy] = useSend(`orders behind ${title}`);
  return (
    <View role="listitem" style={styles.row}>
      <CheckFilledRoundIcon
        width={markSize}
        height={markSize}
        filledColor={earned ? colors.green : colors.stormColor}
      />
      <View style={styles.facts}>
        <Text style={[layoutStyles.regularTxtSmall, layoutStyles.semiBoldTxt]}>{title}</Text>
        <Text style={layoutStyles.regularTxtExtraSmall}>{description.trim()}</Text>
        <ProgressBar percentage={percentage} format={goal} />
        <Text style={layoutStyles.regularTxtExtraSmall}>{now}</Text>
        {type && !earned && (
          <Pressable
            accessibilityRole="link"
            aria-busy={busy}
            onPress={() => void send(() => onTrack(type))}
            style={styles.orders}
          >
            <Text style={styles.link}>Track Order list</Text>
            {busy && <ActivityIndicator size="small" color={colors.black} />}
          </Pressable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginBottom: 22 },
  facts: { flex: 1, gap: 4 },
  orders: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6 },
  link: {
    ...layoutStyles.regularTxtExtraSmall,
    ...layoutStyles.semiBoldTxt,
    ...layoutStyles.textDecorationUnderline,
  },
});
