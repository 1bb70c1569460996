import { StyleSheet, Text, View } from 'react-native';

import { colors, fonts, growth, layoutStyles } from '@/core/theme';
import { Pressable } from '@/widgets';

import type { Kind } from './rules';

const tabs: { kind: Kind; title: string }[] = [
  { kind: 'images', title: 'Images' },
  { kind: 'videos', title: 'Videos' },
  { kind: 'audios', title: 'Audios' },
  { kind: 'files', title: 'Files' },
];

interface Props {
  active: Kind;
  onChange: (kind: Kind) => void;
}

export function TabBar({ active, onChange }: Props) {
  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map(({ kind, title }) => (
        <Pressable
          key={kind}
          role="tab"
          accessibilityLabel={title}
          aria-selected={kind === active}
          onPress={() => onChange(kind)}
          style={styles.tab}
        >
          <Text
            maxFontSizeMultiplier={growth.inPlace}
            style={[styles.title, kind === active && styles.active]}
          >
            {title}
          </Text>
          <View style={[styles.indicator, kind === active && styles.shown]} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginTop: 15 },
  tab: { width: '25%', alignItems: 'center', paddingTop: 10 },
  title: {
    ...layoutStyles.regularTxtExtraSmall,
    fontFamily: fonts.bodyMedium,
    color: colors.fontColorOne,
    textTransform: 'uppercase',
    marginBottom: 10,
  },
  active: { fontFamily: fonts.bodySemiBold, color: colors.black },
  indicator: { alignSelf: 'stretch', height: 4 },
  shown: { backgroundColor: colors.secondary },
});
