import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { footHeight, onNotice, subscribeToFeet } from '@/core/notices';
import { useStore } from '@/core/store';
import { colors, fonts, growth } from '@/core/theme';
import { currentAppState, onAppState } from '@/device/appState';
import { sayOnIPhone } from '@/device/screenReader';
import { KeyboardSpace, Pressable, useKeyboardShown } from '@/widgets';

const SHOWN_FOR = 4000;
const TOGETHER = 300;
const LINES = 5;
/** More letters than fit into the lines of a narrow phone beside the button: that goes below, and they are smaller. */
const LONG = 120;

interface Notice {
  text: string;
  at: number;
  /** Until it is hidden. */
  stays: boolean;
}

/** What is said at once is told together, and only once, as of several files refused. */
function after(last: Notice | undefined, text: string, stays: boolean): Notice {
  const at = Date.now();
  const before = last && at - last.at < TOGETHER ? last.text.split('\n') : [];
  return { text: [...new Set([...before, text])].join('\n'), at, stays };
}

/** Shows one notice at a time: a new one takes the place of the last. */
export function Snackbar() {
  const [notice, setNotice] = useState<Notice>();
  const hide = () => setNotice(undefined);
  useEffect(() => onNotice((text, stays) => setNotice((last) => after(last, text, stays)), hide), []);
  useEffect(() => {
    if (notice) sayOnIPhone(notice.text);
  }, [notice]);
  // What is told while the app is away, as of an upload that broke off, is read on return.
  const isRead = useSyncExternalStore(onAppState, currentAppState) === 'active';
  useEffect(() => {
    if (!notice || notice.stays || !isRead) return;
    const timer = setTimeout(hide, SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [notice, isRead]);

  // Whoever signs in next waits for nothing.
  const loggedIn = useStore((state) => state.loggedIn);
  const [wasLoggedIn, setLoggedIn] = useState(loggedIn);
  if (loggedIn !== wasLoggedIn) {
    setLoggedIn(loggedIn);
    if (notice?.stays) hide();
  }

  return notice ? <Bar text={notice.text} onPress={hide} /> : null;
}

/** Above all that stands at the foot of the screen: what one needs next is there. */
function Bar({ text, onPress }: { text: string; onPress: () => void }) {
  const { bottom } = useSafeAreaInsets();
  const keyboardShown = useKeyboardShown();
  const foot = useSyncExternalStore(subscribeToFeet, () => footHeight(keyboardShown));
  const { fontScale } = useWindowDimensions();
  const isLong = text.length > LONG;
  // Behind the keyboard there is no edge to keep clear of, and what stands on it leaves out its own.
  const room = keyboardShown ? Math.max(foot - bottom, 0) : Math.max(foot, bottom);
  return (
    <KeyboardSpace style={styles.place}>
      <View
        style={[styles.bar, isLong && styles.stacked, { marginBottom: room + 16 }]}
        role="alert"
        accessibilityLiveRegion="polite"
      >
        <Text
          numberOfLines={Math.ceil(LINES * fontScale)}
          maxFontSizeMultiplier={growth.large}
          style={[styles.text, isLong && styles.small]}
        >
          {text}
        </Text>
        <Pressable accessibilityRole="button" onPress={onPress}>
          <Text maxFontSizeMultiplier={growth.large} style={styles.action}>
            OKAY
          </Text>
        </Pressable>
      </View>
    </KeyboardSpace>
  );
}

const styles = StyleSheet.create({
  // Above every dialog: what goes wrong in one is told here.
  place: {
    position: 'absolute',
    inset: 0,
    zIndex: 1000,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  bar: {
    marginHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: colors.secondaryBlack,
  },
  stacked: { flexDirection: 'column', alignItems: 'flex-end', gap: 8 },
  text: {
    flex: 1,
    color: colors.white,
    fontFamily: fonts.bodyRegular,
    fontSize: fonts.paraSizeThree,
    lineHeight: 21,
  },
  small: {
    flex: 0,
    alignSelf: 'stretch',
    fontSize: fonts.paraSizeFour,
    lineHeight: fonts.lineHeightParaSizeFour,
  },
  action: { color: colors.secondary, fontFamily: fonts.bodySemiBold, fontSize: fonts.paraSizeFour },
});
