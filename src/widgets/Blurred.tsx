import { BlurTargetView, BlurView } from 'expo-blur';
import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { unreachable } from './unreachable';

interface Props {
  /** While it is, nobody reads or touches what stands in it. */
  on: boolean;
  children: ReactNode;
}

export function Blurred({ on, children }: Props) {
  const target = useRef<View>(null);
  if (!on) return <View style={styles.fill}>{children}</View>;
  return (
    <View style={styles.fill}>
      <BlurTargetView ref={target} style={styles.fill}>
        <View {...unreachable()} style={styles.fill}>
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
