import { StyleSheet, View, type ColorValue } from 'react-native';
import { Line, Svg } from 'react-native-svg';

interface Props {
  color: ColorValue;
  /** From left to right, else from top to bottom. */
  across?: boolean;
}

/** Fills the room it is given. Drawn, because iOS knows no dotted border on one side alone. */
export const DottedLine = ({ color, across = false }: Props) => (
  <View style={across ? styles.across : styles.down}>
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Line
        x1={across ? 3 : 1}
        y1={across ? 1 : 3}
        x2={across ? '100%' : 1}
        y2={across ? 1 : '100%'}
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        strokeDasharray="0 5"
      />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  across: { flex: 1, height: 2 },
  down: { flex: 1, width: 2 },
});
