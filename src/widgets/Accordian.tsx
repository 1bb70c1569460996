import { useState, type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import Animated, { Easing, FadeIn, LinearTransition, useReducedMotion } from 'react-native-reanimated';

import { colors, fonts } from '@/core/theme';
import { text } from '@/core/theme/text';

import { Pressable } from './Pressable';

interface Props {
  title: string;
  /** Shown while the entry is open. */
  data: ReactNode;
}

const DURATION = 300;
const moving = LinearTransition.duration(DURATION).easing(Easing.inOut(Easing.ease));
const appearing = FadeIn.duration(DURATION);

/**
 * A question that opens to its answer. Each entry opens and closes on its own. Its two parts have no view around
 * them: only what stands directly in the list glides to its new place, and nothing is stretched on the way.
 */
export function Accordian({ title, data }: Props) {
  const [expanded, setExpanded] = useState(false);
  // A move that takes no time is never drawn on phones: the answer would cover the questions below it.
  const layout = useReducedMotion() ? undefined : moving;

  return (
    <>
      <Animated.View layout={layout} style={expanded ? styles.open : styles.closed}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={title}
          aria-expanded={expanded}
          onPress={() => setExpanded(!expanded)}
          style={styles.header}
        >
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.sign}>{expanded ? '-' : '+'}</Text>
        </Pressable>
      </Animated.View>
      {expanded && (
        <Animated.View layout={layout} entering={appearing} style={styles.content}>
          {data}
        </Animated.View>
      )}
    </>
  );
}

const title = text('bodyMedium', 'paraSizeTwo', 'fontColorTwo');

const styles = StyleSheet.create({
  closed: { marginBottom: 11 },
  open: { marginBottom: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 54,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 6,
    backgroundColor: colors.borderDivisionColor,
  },
  title: { ...title, flex: 1 },
  sign: { ...title, fontSize: fonts.headingFour, marginLeft: 16 },
  content: { gap: 10, padding: 16, marginBottom: 10, backgroundColor: colors.white },
});
