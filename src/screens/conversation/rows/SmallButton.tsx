import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { buttonStyles } from '@/core/theme';
import { BusyButton } from '@/widgets';

interface Props {
  label: string;
  onPress: () => void;
  icon?: ReactNode;
}

/** A button inside a row, as wide as its label. */
export const SmallButton = (props: Props) => (
  <BusyButton {...props} style={styles.button} textStyle={buttonStyles.btntxtExtraSmall} />
);

const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-start',
    width: 'auto',
    height: 36,
    marginVertical: 0,
    marginTop: 8,
    paddingHorizontal: 16,
    gap: 8,
  },
});
