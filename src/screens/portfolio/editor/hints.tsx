import type { ComponentType } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fonts, growth, layoutStyles } from '@/core/theme';
import { ConeFourIcon, ConeIcon, ConeIconTwo, ConeThreeIcon, type IconProps } from '@/icons';

type Cone = [Icon: ComponentType<IconProps>, size: number, turned?: number];

/** What each further picture could show, as a cone that is looked at from there. */
const hints: [caption: string, ...cones: Cone[]][] = [
  ['Every Angle', [ConeIcon, 25]],
  ['Every Angle', [ConeIcon, 25, -250]],
  ['Every Angle', [ConeIconTwo, 25, -90]],
  ['Size & Scale', [ConeIconTwo, 25], [ConeIconTwo, 20], [ConeIconTwo, 15]],
  ['Details', [ConeFourIcon, 30]],
  ['Other', [ConeIcon, 20], [ConeIconTwo, 20], [ConeThreeIcon, 20]],
];

export const captionOf = (place: number) => hints[place][0];

const GREY = '#aaaaaa';

export function Hint({ place }: { place: number }) {
  const [caption, ...cones] = hints[place];
  return (
    <>
      <View style={styles.cones}>
        {cones.map(([Icon, size, turned = 0], index) => (
          <View key={index} style={{ transform: [{ rotate: `${turned}deg` }] }}>
            <Icon width={size} height={size} filledColor={GREY} />
          </View>
        ))}
      </View>
      <Text maxFontSizeMultiplier={growth.inPlace} style={styles.caption}>
        {caption}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  cones: { flexDirection: 'row', alignItems: 'flex-end', gap: 2, height: 32 },
  caption: {
    ...layoutStyles.regularTxtExtraSmall,
    fontSize: fonts.paraSizeFive,
    color: GREY,
    marginTop: 6,
    textAlign: 'center',
  },
});
