import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { colors, layoutStyles } from '@/core/theme';
import { Pressable } from '@/widgets';

import { Explanation } from './Explanation';

/** A link to what it means when an order goes quiet. */
export function OTPDetails() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Pressable accessibilityRole="button" onPress={() => setOpen(true)} style={styles.link}>
        <Text style={styles.text}>Learn More</Text>
      </Pressable>
      <Explanation visible={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  // Closer to the text that it belongs to than what follows in a banner.
  link: { alignSelf: 'flex-start', marginTop: -4 },
  text: { ...layoutStyles.regularTxtSmall, color: colors.black, textDecorationLine: 'underline' },
});
