import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';

import { colors, fonts, layoutStyles } from '@/core/theme';

import type { Level } from './CriteriaModal';

interface Props {
  levels: Level[];
  shown: Level;
  onChoose: (level: Level) => void;
}

export const LevelTabs = ({ levels, shown, onChoose }: Props) => (
  <ScrollView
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
          onPress={() => onChoose(level)}
          style={[styles.tab, isShown && styles.shown]}
        >
          <Text style={[styles.label, isShown && styles.shownLabel]}>{level.title}</Text>
        </Pressable>
      );
    })}
  </ScrollView>
);

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, marginTop: 50 },
  tabs: { gap: 8, paddingHorizontal: 20 },
  tab: { borderRadius: 20, paddingVertical: 8, paddingHorizontal: 14, backgroundColor: colors.bgPrimary },
  shown: { backgroundColor: colors.secondary },
  label: { ...layoutStyles.regularTxtExtraSmall, fontFamily: fonts.bodyMedium, color: colors.fontColorOne },
  shownLabel: { fontFamily: fonts.bodySemiBold, color: colors.black },
});
