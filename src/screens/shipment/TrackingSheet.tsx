import type { ReactNode } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import type { ScanEvent } from '@/core/records';
import { buttonStyles, colors, layoutStyles } from '@/core/theme';
import { BackIcon } from '@/icons';
import { BusyButton, IconButton } from '@/widgets';
import { SheetClose, SheetScroll } from '@/widgets/sheet';

import { RenderHistory } from './RenderHistory';

interface Props {
  scans: ScanEvent[];
  showsHistory: boolean;
  /** Missing where the steps don't stand in this sheet. */
  onBack: (() => void) | undefined;
  onClose: () => void;
  onOpenCarrier: () => void;
  /** The steps, which come before the history. */
  children: ReactNode;
}

export function TrackingSheet({ scans, showsHistory, onBack, onClose, onOpenCarrier, children }: Props) {
  const { height } = useWindowDimensions();
  return (
    <>
      <SheetClose onPress={onClose} />
      <View style={[styles.body, { height: height * (showsHistory ? 0.8 : 0.72) }]}>
        <View style={styles.head}>
          {showsHistory && onBack && (
            <IconButton label="Back" onPress={onBack}>
              <BackIcon width={16} height={16} />
            </IconButton>
          )}
          <Text accessibilityRole="header" style={styles.title}>
            Tracking History
          </Text>
        </View>
        {showsHistory ? (
          <RenderHistory scans={scans} />
        ) : (
          <SheetScroll style={styles.steps} showsVerticalScrollIndicator={false}>
            {children}
          </SheetScroll>
        )}
        <View style={layoutStyles.customFlexRow}>
          <BusyButton label="Close" variant="btn" onPress={onClose} {...half} />
          <BusyButton label="View on FedEx" onPress={onOpenCarrier} {...half} />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: '6%' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingBottom: 10 },
  title: {
    ...layoutStyles.primaryBoldText,
    color: colors.fontColorTwo,
    textAlign: 'left',
  },
  steps: { flex: 1 },
  button: { minHeight: 45, marginVertical: 10 },
});

const half = { style: [buttonStyles.modalHalfbtn, styles.button], textStyle: { fontSize: 16 } };
