import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, fonts, growth, layoutStyles } from '@/core/theme';
import { Pressable } from '@/widgets';

const SHOWN = 20;

/** The last of the tones that were typed, as one line shows them. */
const typedTones = (typed: string) => typed && `${typed.length > SHOWN ? '...' : ''} ${typed.slice(-SHOWN)}`;

const KEYS = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '*', '0', '#'];

/** For menus that answer in the client's place. Each opening starts with an empty line. */
export function Keypad({ onKey }: { onKey: (key: string) => void }) {
  const [typed, setTyped] = useState('');

  function press(key: string) {
    onKey(key);
    setTyped((before) => before + key);
  }

  return (
    <View style={styles.pad}>
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={growth.inPlace}
        style={[layoutStyles.primaryBoldText, styles.line]}
      >
        {typedTones(typed)}
      </Text>
      {KEYS.map((key) => (
        <Pressable
          key={key}
          accessibilityRole="button"
          accessibilityLabel={key}
          onPress={() => press(key)}
          style={({ pressed }) => [styles.key, pressed && styles.pressed]}
        >
          <Text maxFontSizeMultiplier={growth.inPlace} style={styles.label}>
            {key}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pad: { width: 255, flexDirection: 'row', flexWrap: 'wrap' },
  line: { width: '100%', height: 28, textAlign: 'center' },
  key: {
    width: 55,
    height: 55,
    marginHorizontal: 15,
    marginVertical: 4,
    borderRadius: 27.5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.black,
  },
  pressed: { opacity: 0.6 },
  label: { fontFamily: fonts.bodySemiBold, fontSize: fonts.headingFour, color: colors.white },
});
