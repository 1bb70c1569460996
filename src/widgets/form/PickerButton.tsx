import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { inputStyles } from '@/core/theme';
import { DownIcon } from '@/icons';

import { Pressable } from '../Pressable';

interface Props {
  ref?: Ref<View>;
  /** What is chosen, for people who can't see it: "Currency: AUD". */
  accessibilityLabel: string;
  open: boolean;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The closed picker: a field that grows with what is chosen. */
export const PickerButton = ({
  ref,
  accessibilityLabel,
  open,
  onPress,
  disabled,
  style,
  children,
}: Props) => (
  <Pressable
    ref={ref}
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    aria-expanded={open}
    disabled={disabled}
    onPress={onPress}
    style={[
      disabled ? inputStyles.disabledPickerContainer : inputStyles.pickerContainer,
      styles.frame,
      style,
    ]}
  >
    <View style={styles.values}>{children}</View>
    <DownIcon width={8} height={13} />
  </Pressable>
);

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
  },
  values: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
});
