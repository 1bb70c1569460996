import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { buttonStyles, colors, fonts, layoutStyles } from '@/core/theme';
import { CloseIcon, InfoIcon } from '@/icons';

import { BusyButton } from './BusyButton';
import { IconButton } from './IconButton';

interface Props {
  text: string;
  /** An "i" before the text. */
  mark?: boolean;
  action?: { label: string; busy?: boolean; onPress: () => void };
  /** For what the seller may put aside. */
  onClose?: () => void;
  /** Below the text. */
  children?: ReactNode;
}

/** Tells at the top of a screen what needs the seller's attention, and leads to where it is mended. */
export const Banner = ({ text, mark = false, action, onClose, children }: Props) => (
  <View role="note" accessibilityLabel={text} style={styles.box}>
    {mark && (
      <View style={styles.mark}>
        <InfoIcon width={18} height={18} filledColor={colors.black} />
      </View>
    )}
    <View style={styles.body}>
      <Text style={styles.text}>{text}</Text>
      {action && (
        <BusyButton
          variant="btn"
          {...action}
          style={styles.button}
          textStyle={buttonStyles.btntxtSmallWhite}
        />
      )}
      {children}
    </View>
    {onClose && (
      <IconButton label="Close" onPress={onClose} style={styles.close}>
        <CloseIcon width={20} height={20} filledColor={colors.black} />
      </IconButton>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 10,
    padding: 12,
    borderRadius: 10,
    backgroundColor: colors.peachColor,
  },
  // In the middle of the first line.
  mark: { marginTop: 1 },
  body: { flex: 1, gap: 10 },
  text: { ...layoutStyles.regularTxtSmall, fontFamily: fonts.bodyMedium, color: colors.black },
  button: { alignSelf: 'flex-start', width: 'auto', minWidth: 120, minHeight: 40, paddingHorizontal: 15 },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', margin: -12 },
});
