import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import type { OrderFlags } from '@/core/records';
import { colors } from '@/core/theme';
import { DotIcon } from '@/icons';

/** A late reply is flagged in blue, everything else in red. */
export const flagColour = (type: OrderFlags['flag_type']) => (type === 'message' ? 'blue' : colors.customRed);

/** The flag of a conversation, after a green dot once it has been closed. */
export function FlagMark({ open_flag, flag_type }: OrderFlags) {
  return (
    <>
      {open_flag === 0 && (
        <View style={styles.dot}>
          <DotIcon width={30} height={30} filledColor={colors.green} />
        </View>
      )}
      <Svg width={14} height={14} viewBox="0 0 14 14" fill={flagColour(flag_type)}>
        <Path d="M2 .5a.75.75 0 0 1 1.5 0v.4c2.6-1 4.7 1.3 8.1.3a.6.6 0 0 1 .8.6v5.9a.7.7 0 0 1-.45.65C8.3 9.7 6.4 7.4 3.5 8.5V13.3a.75.75 0 0 1-1.5 0z" />
      </Svg>
    </>
  );
}

// The dot fills only the middle of its drawing.
const styles = StyleSheet.create({ dot: { marginHorizontal: -7 } });
