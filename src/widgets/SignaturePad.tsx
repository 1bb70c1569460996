import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { colors } from '@/core/theme';
import { drawingToPng } from '@/device/drawing';

const PEN = 3;

export interface Signature {
  /** The base64 text of a PNG picture; nothing while the pad is empty. */
  read: () => Promise<string | undefined>;
  clear: () => void;
}

interface Props {
  ref: Ref<Signature>;
  /** While a line is being drawn nothing around the pad may scroll. */
  onDrawing: (drawing: boolean) => void;
  disabled?: boolean;
}

/** Where a seller signs with a finger. */
export function SignaturePad({ ref, onDrawing, disabled = false }: Props) {
  const [paths, setPaths] = useState<string[]>([]);
  const pad = useRef<View>(null);
  const size = useRef({ width: 0, height: 0 });

  useImperativeHandle(ref, () => ({
    read: async () =>
      paths.length && pad.current
        ? drawingToPng(pad.current, { paths, ...size.current, strokeWidth: PEN })
        : undefined,
    clear: () => setPaths([]),
  }));

  const at = ({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) =>
    `${locationX.toFixed(1)} ${locationY.toFixed(1)}`;

  return (
    <View
      ref={pad}
      collapsable={false}
      accessibilityLabel="Signature"
      style={styles.pad}
      onLayout={({ nativeEvent: { layout } }) => {
        size.current = { width: Math.round(layout.width), height: Math.round(layout.height) };
      }}
      onStartShouldSetResponder={() => !disabled}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        onDrawing(true);
        // A line to where it begins, so that a dot can be seen.
        setPaths((drawn) => [...drawn, `M${at(event)}L${at(event)}`]);
      }}
      onResponderMove={(event) => {
        const point = at(event);
        setPaths((drawn) => [...drawn.slice(0, -1), `${drawn.at(-1)}L${point}`]);
      }}
      onResponderRelease={() => onDrawing(false)}
      onResponderTerminate={() => onDrawing(false)}
    >
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <Svg width="100%" height="100%">
          {paths.map((path, place) => (
            <Path
              key={place}
              d={path}
              fill="none"
              stroke={colors.black}
              strokeWidth={PEN}
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          ))}
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pad: {
    width: '100%',
    height: 300,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.bgSecondary,
    borderRadius: 5,
    overflow: 'hidden',
    // A browser would scroll the page under the finger.
    touchAction: 'none',
  } as object,
});
