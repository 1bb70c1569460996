/*
 * Draws one stage of a delivery, with its mark over the progress bar and its label, place and time
 * beside it. RenderTrackingSteps draws the bar and passes its colour down, so the circle of the
 * active stage blends into it.
 */
import type { ComponentType } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { formatDate } from '@/core/dates';
import { colors, layoutStyles } from '@/core/theme';
import {
  ArrowRightCircleOutline,
  CheckOutileRoundIcon,
  DeliveryTruckOutline,
  ParcelOutlienIcon,
  PinIconOutline,
  type IconProps,
} from '@/icons';

import type { StageLabel, Step } from './rules';

/**
 * The Record type asks for an icon for every StageLabel, so a label added in the rules doesn't
 * compile until it has one here.
 */
const icons: Record<StageLabel, ComponentType<IconProps>> = {
  From: PinIconOutline,
  'We Have Your Package': ParcelOutlienIcon,
  'On The Way': ArrowRightCircleOutline,
  'Out for Delivery': DeliveryTruckOutline,
  Delivered: CheckOutileRoundIcon,
};

/** `colour` is that of the progress so far. */
export function StepRow({ step, colour }: { step: Step; colour: string }) {
  // The active stage gets the circle with its icon. Otherwise a stage with a scan has a white dot,
  // and one without a scan has a grey dot and no time.
  const { label, scan, active, place } = step;
  const Icon = icons[label];
  return (
    <View style={styles.row}>
      <View style={styles.mark}>
        {active ? (
          <View style={[styles.circle, { backgroundColor: colour }]}>
            <Icon width={22} height={22} filledColor={colors.white} />
          </View>
        ) : (
          <View style={[styles.dot, scan && styles.passed]} />
        )}
      </View>
      <View style={[styles.text, active && styles.active]}>
        <Text style={[layoutStyles.regularTxtSmall, layoutStyles.semiBoldTxt]}>{label}</Text>
        {place !== '' && <Text style={layoutStyles.regularTxtExtraSmall}>{place}</Text>}
        {scan && (
          <Text style={layoutStyles.regularTxtExtraSmall}>{formatDate(scan.date, 'DD-MM-YYYY hh:mm A')}</Text>
        )}
      </View>
    </View>
  );
}

/**
 * zIndex lifts the mark above the track, and the white dot is made to show on the filled part of
 * the bar.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'stretch', minHeight: 64, paddingVertical: 4 },
  mark: { width: 40, alignItems: 'center', justifyContent: 'center', zIndex: 1 },
  circle: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#8e8e8e' },
  passed: { backgroundColor: colors.white },
  text: { flex: 1, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 12 },
  active: { backgroundColor: '#f5f5f5', borderTopRightRadius: 10, borderBottomRightRadius: 10 },
});
