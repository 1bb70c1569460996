import { useState } from 'react';
import { StyleSheet, Text, View, type ColorValue } from 'react-native';

import { colors, growth, layoutStyles } from '@/core/theme';

interface Props {
  percentage?: number;
  height?: number;
  /** The colour of the empty track. */
  backgroundColor?: ColorValue;
  completedColor?: ColorValue;
  showInfo?: boolean;
  /** Said beside the bar in place of the percentage, such as the goal that it leads to. */
  format?: string;
}

export function ProgressBar({
  percentage = 0,
  height = 10,
  backgroundColor = colors.bgPrimary,
  completedColor = colors.green,
  showInfo = true,
  format,
}: Props) {
  // The bar keeps the look with which it was first drawn; only its progress moves.
  const [look] = useState({ height, backgroundColor, completedColor, showInfo });
  const done = Number.isNaN(percentage) ? 0 : percentage;

  return (
    <View style={styles.row}>
      <View style={[styles.bar, look.showInfo && styles.besideInfo]}>
        <View style={[styles.track, { height: look.height, backgroundColor: look.backgroundColor }]}>
          {done > 0 && (
            <View
              testID="progress"
              style={[
                styles.fill,
                {
                  height: look.height,
                  backgroundColor: look.completedColor,
                  width: `${Math.min(done, 100)}%`,
                },
              ]}
            />
          )}
        </View>
      </View>
      {look.showInfo && (
        <View style={styles.info}>
          <Text
            maxFontSizeMultiplier={growth.inPlace}
            style={[
              layoutStyles.regularTxtExtraSmall,
              layoutStyles.semiBoldTxt,
              layoutStyles.textRight,
              { color: done >= 100 ? colors.green : colors.black },
            ]}
          >
            {format ?? done}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  bar: { flex: 1 },
  // On narrow phones the bar gives way to it.
  info: { minWidth: '30%', maxWidth: '60%' },
  besideInfo: { paddingRight: 6 },
  track: { borderRadius: 12, overflow: 'hidden' },
  fill: { position: 'absolute', left: 0, bottom: 0, borderRadius: 12 },
});
