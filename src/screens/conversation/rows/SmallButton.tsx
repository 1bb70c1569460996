import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { buttonStyles } from '@/core/theme';
import { BusyButton } from '@/widgets';

interface Props {
  label: string;
  onPress: () => void;
  icon?: ReactNode;
  width?: number;
}

/** A button inside a row, as wide as its label unless told otherwise. */
export const SmallButton = ({ width, ...props }: Props) => (
  <BusyButton
    {...props}
    style={[styles.button, width !== undefined && { width }]}
    textStyle={buttonStyles.btntxtExtraSmall}
  />
);

const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-start',
    width: 'auto',
    minHeight: 36,
    marginVertical: 0,
    marginTop: 8,
    paddingHorizontal: 16,
    gap: 8,
  },
});
