import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { open } from '@/core/navigation';
import { colors, layoutStyles } from '@/core/theme';
import { platform } from '@/device/platform';
import { BusyButton } from '@/widgets';

import { LogInLine } from '../LogInLine';

import { slides } from './slides';

/** The foot of the welcome pages: where the seller is among them, and the two ways on. */
export function WayIn({ activeIndex }: { activeIndex: string }) {
  // On iOS the height has room for the home indicator; Android's bar can be of any size.
  const { bottom } = useSafeAreaInsets();
  const minHeight = platform === 'ios' ? 180 : 140 + bottom;

  return (
    <LinearGradient
      colors={[colors.transparent, colors.black]}
      style={[styles.foot, { minHeight, paddingBottom: bottom + 16 }]}
    >
      <View style={styles.dots}>
        {slides.map(({ id }) => (
          <View
            key={id}
            testID={id === activeIndex ? 'active-dot' : 'dot'}
            style={[styles.dot, id === activeIndex && styles.active]}
          />
        ))}
      </View>
      <BusyButton label="Get Started" onPress={() => open('PreLogIn')} />
      <LogInLine style={styles.line} />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  foot: { position: 'absolute', bottom: 0, left: 0, right: 0, paddingHorizontal: '5%' },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.secondaryHover },
  active: { backgroundColor: colors.secondary },
  line: { ...StyleSheet.flatten(layoutStyles.regularTxtSmall), color: colors.white, textAlign: 'center' },
});
