import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { colors, fonts } from '@/core/theme';
import { KeptPage, Pressable } from '@/widgets';

interface Props {
  tabs: { title: string; render: () => ReactNode }[];
}

/** Each tab is built when it is first looked at, and keeps what is typed there from then on. */
export function Tabs({ tabs }: Props) {
  const [shown, setShown] = useState(tabs[0].title);
  const [built, setBuilt] = useState([shown]);

  function show(title: string) {
    setShown(title);
    if (!built.includes(title)) setBuilt([...built, title]);
  }

  return (
    <>
      <ScrollView
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        style={styles.bar}
        contentContainerStyle={styles.tabs}
      >
        {tabs.map(({ title }) => (
          <Pressable
            key={title}
            role="tab"
            aria-label={title}
            aria-selected={title === shown}
            onPress={() => show(title)}
            style={[styles.tab, title === shown && styles.active]}
          >
            <Text style={[styles.label, title === shown && styles.activeLabel]}>{title}</Text>
          </Pressable>
        ))}
      </ScrollView>
      {tabs.map(
        ({ title, render }) =>
          built.includes(title) && (
            <KeptPage key={title} shown={title === shown}>
              {render()}
            </KeptPage>
          ),
      )}
    </>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0 },
  tabs: { gap: 10, paddingHorizontal: '5%', paddingVertical: 12 },
  tab: { borderRadius: 30, paddingVertical: 9, paddingHorizontal: 18, backgroundColor: colors.bgPrimary },
  active: { backgroundColor: colors.primary },
  label: {
    fontFamily: fonts.bodySemiBold,
    fontSize: fonts.paraSizeFour,
    color: colors.secondaryBlack,
    textTransform: 'uppercase',
  },
  activeLabel: { color: colors.white },
});
