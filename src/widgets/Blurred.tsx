import { BlurTargetView, BlurView } from 'expo-blur';
import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  /** While it is, nobody reads or touches what stands in it. */
  on: boolean;
  children: ReactNode;
}

/** A browser's keyboard would still reach what is only hidden. */
const unreachable = { 'aria-hidden': true, inert: true };

export function Blurred({ on, children }: Props) {
  const target = useRef<View>(null);
  if (!on) return <View style={styles.fill}>{children}</View>;
  return (
    <View style={styles.fill}>
      <BlurTargetView ref={target} style={styles.fill}>
        <View {...unreachable} style={styles.fill}>
          {children}
        </View>
      </BlurTargetView>
      <BlurView
        blurTarget={target}
        // Without a method Android would only whiten what stands behind it.
        blurMethod="dimezisBlurView"
        intensity={20}
        tint="light"
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
