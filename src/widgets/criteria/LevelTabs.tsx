import { useRef } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { colors, fonts, growth, layoutStyles } from '@/core/theme';

import { Pressable } from '../Pressable';

import type { Level } from './CriteriaModal';

const EDGE = 25;

interface Props {
  levels: Level[];
  shown: Level;
  onChoose: (level: Level) => void;
}

export function LevelTabs({ levels, shown, onChoose }: Props) {
  const left = useRef<Record<string, number>>({});
  const bar = useRef<ScrollView>(null);
  /** The narrow card has no room for all of them. */
  const reveal = ({ name }: Level) => bar.current?.scrollTo({ x: (left.current[name] ?? 0) - EDGE });
  return (
    <ScrollView
      ref={bar}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.tabs}
    >
      {levels.map((level) => {
        const isShown = level === shown;
        return (
          <Pressable
            key={level.name}
            role="tab"
            aria-selected={isShown}
            onPress={() => {
              reveal(level);
              onChoose(level);
            }}
            onLayout={({ nativeEvent }) => {
              left.current[level.name] = nativeEvent.layout.x;
              if (isShown) reveal(level);
            }}
            style={[styles.tab, isShown && styles.shown]}
          >
            <Text maxFontSizeMultiplier={growth.inPlace} style={[styles.label, isShown && styles.shownLabel]}>
              {level.title}
            </Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0 },
  tabs: { gap: 8, paddingHorizontal: EDGE },
  tab: { borderRadius: 20, paddingVertical: 8, paddingHorizontal: 14, backgroundColor: colors.bgPrimary },
  shown: { backgroundColor: colors.secondary },
  label: { ...layoutStyles.regularTxtExtraSmall, fontFamily: fonts.bodyMedium, color: colors.fontColorOne },
  shownLabel: { fontFamily: fonts.bodySemiBold, color: colors.black },
});
