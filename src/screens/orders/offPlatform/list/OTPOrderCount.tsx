import { ActivityIndicator, StyleSheet } from 'react-native';

import { useSeller } from '@/core/store';
import { buttonStyles, colors, headerStyles, layoutStyles } from '@/core/theme';
import { QuietOTPIcon } from '@/icons';
import { BusyButton, CountBadge, IconButton } from '@/widgets';

import { countOf } from '../rules';

import type { QuietList } from './useQuietOrders';

/** How many orders may still go quiet, or how many did. It opens their list. */
export function OTPOrderCount({ source, isLoading, open }: QuietList) {
  const shown = countOf(useSeller());
  if (!shown) return null;
  const label = `${shown.label} : ${shown.count}`;

  if (source === 'dashboard') {
    return (
      <BusyButton
        label={label}
        busy={isLoading}
        onPress={open}
        variant="btn"
        style={styles.button}
        textStyle={buttonStyles.btntxtSmallWhite}
      />
    );
  }
  const isUsedUp = shown.list === 'limited' && shown.count <= 0;
  return (
    <>
      {isLoading && <ActivityIndicator size="small" color={colors.black} />}
      <IconButton label={label} disabled={isLoading} onPress={open} style={headerStyles.headerBtn}>
        <QuietOTPIcon width={25} height={25} filledColor={colors.black} />
        <CountBadge
          count={shown.count}
          style={[styles.badge, isUsedUp && styles.usedUp]}
          textStyle={isUsedUp && layoutStyles.whiteText}
        />
      </IconButton>
    </>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', width: 'auto', minWidth: 120, minHeight: 40, paddingHorizontal: 10 },
  badge: { top: 4, right: 4 },
  usedUp: { backgroundColor: colors.customRed },
});
