import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { onNotice } from '@/core/notices';
import { colors, fonts } from '@/core/theme';

const SHOWN_FOR = 4000;
const TOGETHER = 300;

interface Notice {
  text: string;
  at: number;
}

/** Several files refused at once are told of together. */
const after = (last: Notice | undefined, text: string): Notice => {
  const at = Date.now();
  const joined = last && at - last.at < TOGETHER && !last.text.split('\n').includes(text);
  return { text: joined ? `${last.text}\n${text}` : text, at };
};

/** Shows one notice at a time: a new one takes the place of the last. */
export function Snackbar() {
  const [notice, setNotice] = useState<Notice>();
  const { bottom } = useSafeAreaInsets();
  useEffect(() => onNotice((text) => setNotice((last) => after(last, text))), []);
  useEffect(() => {
    if (!notice) return;
    const timer = setTimeout(() => setNotice(undefined), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [notice]);

  if (!notice) return null;
  return (
    <View style={[styles.bar, { bottom: bottom + 16 }]} role="alert" accessibilityLiveRegion="polite">
      <Text style={styles.text} numberOfLines={5}>
        {notice.text}
      </Text>
      <Pressable accessibilityRole="button" hitSlop={12} onPress={() => setNotice(undefined)}>
        <Text style={styles.action}>OKAY</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    // Above every dialog: what goes wrong in one is told here.
    zIndex: 1000,
    left: 12,
    right: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: colors.secondaryBlack,
  },
  text: {
    flex: 1,
    color: colors.white,
    fontFamily: fonts.bodyRegular,
    fontSize: fonts.paraSizeThree,
    lineHeight: 21,
  },
  action: { color: colors.secondary, fontFamily: fonts.bodySemiBold, fontSize: fonts.paraSizeFour },
});
